/*
 * Mock texts for ordering a card, from choosing account and card type to the receipt. Besides the
 * labels it holds separate disclaimers for the different reasons an order can't go ahead, and a
 * form definition built with the field and required helpers.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';

/**
 * The account, the card and the payment remark consent each carry a required rule, so consent is
 * as mandatory as the two choices. The disclaimers are told apart by key: missing role, no
 * accounts, no card products, and no cards for the chosen account.
 */
export const OrderCardMockDK: SceneRendering = {
  id: SceneType.ORDER_CARD,
  type: SceneType.ORDER_CARD,
  contextModel: {
    sceneTitle: 'Bestil kort',
    cardOrderedSceneTitle: 'Kort bestilt',
    deliveryAddressLabel: 'Leveringsadresse',
    orderCardButtonLabel: 'Bestil kort',
    selectCardSceneTitle: 'Vælg kort',
    paymentRemarkText:
      'Jeg giver samtykke til, at banken tjekker, om jeg er registreret som dårlig betaler.',
    paymentRemarkDisclaimerText: 'Du kan ikke bestille kort. Kontakt banken.',
    missingRoleDisclaimerText: 'Du har ikke rettigheder til at bestille kort.',
    noAccountsDisclaimerText: 'Du har ingen konti, som du kan bestille kort til.',
    noCardProductsDisclaimerText: 'Der er ingen korttyper, som du kan bestille.',
    noCardsAvailableForChosenAccount: 'Der er ingen korttyper til den valgte konto.',
    selectCardTypeSceneTitle: 'Vælg korttype',
    receiptHeader: 'Dit kort er bestilt',
    receiptBody: 'Underskriv dokumenterne for at fuldføre bestillingen.',
    mandatoryFormFields: {
      account: field('Vælg konto', required('Required')),
      card: field('Vælg korttype', required('Required')),
      paymentRemarkConsent: field('Samtykker', required('Required')),
    },
  },
};
export const OrderCardMockFO = OrderCardMockDK;
export const OrderCardMockNO = OrderCardMockDK;
export const OrderCardMockSE = OrderCardMockDK;
