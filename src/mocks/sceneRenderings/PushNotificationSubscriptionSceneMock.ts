import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

const createInfoText = (category: string, first: string, second: string) =>
  `<h1>${category}</h1><p>Når du tilmelder dig, accepterer du at modtage:</p><ul><li>${first}</li><li>${second}</li></ul>`;

export const PushNotificationSubscriptionSceneMockDK: SceneRendering = {
  id: SceneType.PUSH_NOTIFICATION_SUBSCRIPTION,
  type: SceneType.PUSH_NOTIFICATION_SUBSCRIPTION,
  contextModel: {
    notificationsFromBankInfoText: createInfoText(
      'Beskeder fra banken',
      'Beskeder fra din rådgiver',
      'Beskeder fra banken',
    ),
    notificationAboutPaymentsInfoText: createInfoText(
      'Betalinger',
      'Besked om udgående betalinger over det valgte beløb',
      'Besked om indgående betalinger over det valgte beløb',
    ),
    notificationAboutBalanceInfoText: createInfoText(
      'Saldo',
      'Besked, når saldoen er over det valgte beløb',
      'Besked, når saldoen er under det valgte beløb',
    ),
    enabledNotificationToggleText: 'Tilmeld',
    cancelButtonText: 'Annullér',
    saveButtonText: 'Gem',
    guideToSettingsDialogTitle: 'Tillad notifikationer',
    guideToSettingsDialogMessage:
      'Du skal tillade notifikationer i telefonens indstillinger, før du kan modtage dem.',
    guideToSettingsDialogCancelButtonTitle: 'Ikke nu',
    guideToSettingsDialogAcceptButtonTitle: 'Gå til indstillinger',
    feeAccountInformationText:
      'Der er et gebyr for servicen. Vælg den konto, som gebyret skal trækkes fra.',
    chooseAccountText: 'Vælg konto',
    incomingPaymentsGreaterThanText: 'Indgående betalinger over',
    outgoingPaymentsGreaterThanText: 'Udgående betalinger over',
    balanceGreaterThan: 'Saldo over',
    balanceLessThan: 'Saldo under',
    choosePushNotificationConfiguration: 'Brug',
    unsavedChangesTitleText: 'Ændringer er ikke gemt',
    unsavedChangesMessageText: 'Dine ændringer går tabt, hvis du lukker nu.',
    unsavedChangesCancelButtonText: 'Fortryd',
    unsavedChangesAcceptButtonText: 'Luk',
    contextMenuActionEdit: 'Rediger',
    contextMenuActionRemove: 'Fjern',
    contextMenuTitle: 'Vælg',
  },
};
export const PushNotificationSubscriptionSceneMockFO = PushNotificationSubscriptionSceneMockDK;
export const PushNotificationSubscriptionSceneMockNO = PushNotificationSubscriptionSceneMockDK;
export const PushNotificationSubscriptionSceneMockSE = PushNotificationSubscriptionSceneMockDK;
