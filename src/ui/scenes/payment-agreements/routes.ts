import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { paymentAgreementListSceneNavigationOptions } from './list/paymentAgreementListSceneNavigationOptions';
import { paymentRecurringTransferSceneNavigationOptions } from './recurring/paymentRecurringTransferSceneNavigationOptions';

const loadDetailScenes = () => import('./recurring/RecurringTransferDetailScenes');

export const paymentAgreementsRoutes: SceneRoutes = {
  [SceneType.PAYMENT_OVERVIEW]: {
    shownAs: 'page',
    load: () => import('./overview/PaymentOverviewScene').then((m) => m.PaymentOverviewScene),
  },
  [SceneType.PAYMENT_AGREEMENT_LIST]: {
    shownAs: 'page',
    load: () => import('./list/PaymentAgreementListScene').then((m) => m.PaymentAgreementListScene),
    options: paymentAgreementListSceneNavigationOptions,
  },
  [SceneType.PAYMENT_AGREEMENT_DETAILS]: {
    shownAs: 'overlay',
    load: () =>
      import('./details/PaymentAgreementDetailsScene').then((m) => m.PaymentAgreementDetailsScene),
  },
  [SceneType.PAYMENT_AGREEMENT_BS_CREATE]: {
    shownAs: 'overlay',
    load: () =>
      import('./betalingsservice/PaymentAgreementBsCreateScene').then(
        (m) => m.PaymentAgreementBsCreateScene,
      ),
  },
  [SceneType.PAYMENT_AGREEMENT_BS_EDIT]: {
    shownAs: 'overlay',
    load: () =>
      import('./betalingsservice/PaymentAgreementBsEditScene').then(
        (m) => m.PaymentAgreementBsEditScene,
      ),
  },
  [SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT]: {
    shownAs: 'overlay',
    load: () =>
      import('./avtale-giro/PaymentAgreementAvtaleGiroCreateEditScene').then(
        (m) => m.PaymentAgreementAvtaleGiroCreateEditScene,
      ),
  },
  [SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT]: {
    shownAs: 'overlay',
    load: () =>
      import('./autogiro/PaymentAgreementAutoGiroCreateEditScene').then(
        (m) => m.PaymentAgreementAutoGiroCreateEditScene,
      ),
  },
  [SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_BGNUMBER]: {
    shownAs: 'sheet',
    load: () =>
      import('./autogiro/PaymentAgreementAutoGiroBGNumberScene').then(
        (m) => m.PaymentAgreementAutoGiroBGNumberScene,
      ),
  },
  [SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_SEARCH]: {
    shownAs: 'sheet',
    load: () =>
      import('./autogiro/PaymentAgreementAutoGiroSearchScene').then(
        (m) => m.PaymentAgreementAutoGiroSearchScene,
      ),
  },
  [SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_PAYEE_NUMBER]: {
    shownAs: 'sheet',
    load: () =>
      import('./autogiro/PaymentAgreementAutoGiroPayeeNumberScene').then(
        (m) => m.PaymentAgreementAutoGiroPayeeNumberScene,
      ),
  },
  [SceneType.EFAKTURA_SE_AGREEMENTS_LIST]: {
    shownAs: 'page',
    load: () =>
      import('./swedish-invoices/EFakturaSEAgreementsListScene').then(
        (m) => m.EFakturaSEAgreementsListScene,
      ),
  },
  [SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP]: {
    shownAs: 'overlay',
    load: () =>
      import('./swedish-invoices/EFakturaSEAgreementSignupScene').then(
        (m) => m.EFakturaSEAgreementSignupScene,
      ),
  },
  [SceneType.E_FAKTURA_SE_ADD_CREDITOR]: {
    shownAs: 'sheet',
    load: () =>
      import('./swedish-invoices/EFakturaSeAddCreditorScene').then(
        (m) => m.EFakturaSeAddCreditorScene,
      ),
  },
  [SceneType.RECURRING_TRANSFER_CREATE_EDIT]: {
    shownAs: 'overlay',
    load: () =>
      import('./recurring-form/RecurringTransferCreateEditScene').then(
        (m) => m.RecurringTransferCreateEditScene,
      ),
  },
  [SceneType.PAYMENT_RECURRING_TRANSFER]: {
    shownAs: 'page',
    load: () =>
      import('./recurring/PaymentRecurringTransferScene').then(
        (m) => m.PaymentRecurringTransferScene,
      ),
    options: paymentRecurringTransferSceneNavigationOptions,
  },
  [SceneType.PAYMENT_RECURRING_TRANSFER_DETAIL]: {
    shownAs: 'overlay',
    load: () => loadDetailScenes().then((m) => m.PaymentRecurringTransferDetailScene),
  },
  [SceneType.PAYMENT_REPEATING_PENSION_DETAIL]: {
    shownAs: 'overlay',
    load: () => loadDetailScenes().then((m) => m.PaymentRepeatingPensionDetailScene),
  },
  [SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_AMOUNT_LIMIT]: {
    shownAs: 'sheet',
    load: () =>
      import('./amount-limit/PaymentAgreementAvtaleGiroAmountLimitScene').then(
        (m) => m.PaymentAgreementAvtaleGiroAmountLimitScene,
      ),
  },
  [SceneType.EFAKTURA_AGREEMENTS_LIST]: {
    shownAs: 'page',
    load: () =>
      import('./efaktura/EFakturaAgreementsListScene').then((m) => m.EFakturaAgreementsListScene),
  },
  [SceneType.EFAKTURA_AGREEMENT_SIGNUP]: {
    shownAs: 'overlay',
    load: () =>
      import('./efaktura/EFakturaAgreementSignupScene').then((m) => m.EFakturaAgreementSignupScene),
  },
  [SceneType.EFAKTURA_AGREEMENT_EDIT]: {
    shownAs: 'overlay',
    load: () =>
      import('./efaktura/EFakturaAgreementEditScene').then((m) => m.EFakturaAgreementEditScene),
  },
  [SceneType.RECURRING_TRANSFER_RECIPIENT]: {
    shownAs: 'sheet',
    load: () =>
      import('./recipient/RecurringTransferRecipientScene').then(
        (m) => m.RecurringTransferRecipientScene,
      ),
  },
  [SceneType.RECURRING_TRANSFER_ACCOUNT_NUMBER]: {
    shownAs: 'sheet',
    load: () =>
      import('./recipient/RecurringTransferAccountNumberScene').then(
        (m) => m.RecurringTransferAccountNumberScene,
      ),
  },
};
