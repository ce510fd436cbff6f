/*
 * Demo content for the payment card details scene: one object with the scene's identity and its
 * display texts, exported under four names. The texts cover the card's actions and states,
 * removing the card from a device, blocking it, and activation that is still pending in Apple Pay
 * or Google Pay. DK is the single source, and FO, NO and SE point at it.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Card states and token states have separate label sets, cardIs... and cardToken..., so rewording
 * one leaves the other as it was. The newline inside expiresLabel breaks that label over two
 * lines. unusedSections is spread last, so a key it shared with the entries above would replace
 * them.
 */
export const PaymentCardDetailsMockDK: SceneRendering = {
  id: SceneType.PAYMENT_CARD_DETAILS,
  type: SceneType.PAYMENT_CARD_DETAILS,
  contextModel: {
    sceneTitle: '',
    showPinLabel: 'Vis pinkode',
    chooseMoreActionTitle: 'Vælg',
    seeTransactionsLabel: 'Se posteringer',
    replaceCardLabel: 'Erstat kort',
    seePinLabel: 'Se pinkode',
    reorderPinLabel: 'Genbestil pinkode',
    reorderCardLabel: 'Reorder card',
    walletsTitle: 'Wallets',
    unenrollCardRowButtonText: 'Fjern',
    unenrollCardAlertTitle: 'Fjern kort',
    unenrollCardAlertText:
      'Vil du fjerne kortet? Du kan så ikke længere betale med det fra denne enhed.',
    unenrollCardAlertCancelButtonLabel: 'Annuller',
    unenrollCardAlertConfirmButtonLabel: 'Fjern',
    cardIsActive: 'Active',
    cardIsBlocked: 'Blocked',
    cardIsCancelled: 'Cancelled',
    cardIsDeleted: 'Deleted',
    cardIsOrdered: 'Ordered',
    cardIsReceived: 'Received',
    cardIsProduced: 'Produced',
    expiresLabel: 'VALID\nTHRU',
    blockCardLabel: 'Spær kort',
    seeCardDetailsLabel: 'Se kortdetaljer',
    moreActionsLabel: 'Flere muligheder',
    cardTokenActiveStatus: 'Aktiv',
    cardTokenBlockedStatus: 'Spærret',
    cardTokenPendingStatus: 'Afventer',
    cardTokenUnknownStatus: 'Ukendt',
    applePayErrorDialogMessage:
      'Kortet kunne ikke føjes til Apple Wallet. Åbn appen Wallet for at løse problemet.',
    applePayErrorDialogTitle: 'Apple Pay',
    applePayErrorLabel: 'Afventer aktivering i Apple Pay',
    googlePayErrorLabel: 'Afventer aktivering i Google Pay',
    blockCardAlertTitle: 'Spær kort',
    blockCardAlertText: 'Vil du spærre kortet? Det kan ikke åbnes igen.',
    blockCardAlertCancelButtonLabel: 'Annuller',
    blockCardAlertConfirmButtonLabel: 'Spær kort',
    blockCardSuccessAlertTitle: 'Kortet er spærret',
    blockCardSuccessAlertText: 'Kontakt banken, hvis du vil have et nyt kort.',
    blockCardSuccessAlertConfirmButtonLabel: 'OK',
  },
  ...unusedSections,
};
/**
 * These names are references, not copies: a change made to the object through one of them shows in
 * all four.
 */
export const PaymentCardDetailsMockFO = PaymentCardDetailsMockDK;
export const PaymentCardDetailsMockNO = PaymentCardDetailsMockDK;
export const PaymentCardDetailsMockSE = PaymentCardDetailsMockDK;
