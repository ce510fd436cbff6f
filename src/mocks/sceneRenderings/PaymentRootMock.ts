/*
 * Demo content for the scene where a payment starts with an amount, an account and a recipient.
 * The four exports share one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * scanPayEnabled is a setting, not a text: true for private and false for business.
 */
export const PaymentRootMockDK: SceneRendering = {
  id: 'PAYMENTS_SCENE',
  type: SceneType.PAYMENT_ROOT,
  contextModel: {
    sceneTitle: 'Betal & overfør',
    headerTitle: 'Beløb',
    amountWarningText: 'Der er ikke dækning for beløbet',
    chooseAccountText: 'Vælg konto',
    accessibilityEnterAmountText: 'Indtast beløb',
    chooseRecipientText: 'Vælg modtager',
    showAllAccountsText: 'Vis alle',
    scanPayEnabled: { private: true, business: false },
  },
  ...unusedSections,
};
export const PaymentRootMockFO = PaymentRootMockDK;
export const PaymentRootMockNO = PaymentRootMockDK;
export const PaymentRootMockSE = PaymentRootMockDK;
