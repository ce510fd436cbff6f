import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { giroScannerNavigationOptions } from './giro-scanner/giroScannerNavigationOptions';
import { paymentScanPaySceneOptions } from './scan-pay/paymentScanPaySceneOptions';

export const paymentsRoutes: SceneRoutes = {
  [SceneType.PAYMENT_V2]: {
    shownAs: 'overlay',
    load: () => import('./payment-scene/PaymentV2Scene').then((m) => m.PaymentV2Scene),
  },
  [SceneType.PANEL_BUTTON_DK_GIRO_RECEIVER_INPUT]: {
    shownAs: 'sheet',
    load: () =>
      import('./danish-giro/PanelButtonDKGiroReceiverInputScene').then(
        (m) => m.PanelButtonDKGiroReceiverInputScene,
      ),
  },
  [SceneType.PAYMENT_V2_CURRENCY]: {
    shownAs: 'sheet',
    load: () => import('./currency/PaymentV2CurrencyScene').then((m) => m.PaymentV2CurrencyScene),
  },
  [SceneType.TRANSFER_LIMIT]: {
    shownAs: 'sheet',
    load: () => import('./transfer-limit/TransferLimitScene').then((m) => m.TransferLimitScene),
  },
  [SceneType.RECEIVERS_LIST]: {
    shownAs: 'sheet',
    load: () => import('./receivers/ReceiversListScene').then((m) => m.ReceiversListScene),
  },
  [SceneType.RECEIVER_EDIT]: {
    shownAs: 'sheet',
    load: () => import('./receivers/ReceiverEditScene').then((m) => m.ReceiverEditScene),
  },
  [SceneType.PANEL_BUTTON_SHARED_DOMESTIC_EXTERNAL_INPUT]: {
    shownAs: 'sheet',
    load: () =>
      import('./receiver-input/PanelButtonSharedDomesticExternalInputScene').then(
        (m) => m.PanelButtonSharedDomesticExternalInputScene,
      ),
  },
  [SceneType.PANEL_BUTTON_SE_GIRO_RECEIVER_INPUT]: {
    shownAs: 'sheet',
    load: () =>
      import('./swedish-giro/PanelButtonSEGiroReceiverInputScene').then(
        (m) => m.PanelButtonSEGiroReceiverInputScene,
      ),
  },
  [SceneType.PANEL_BUTTON_SHARED_FOREIGN_RECEIVER_INPUT]: {
    shownAs: 'sheet',
    load: () =>
      import('./foreign/PanelButtonSharedForeignReceiverInputScene').then(
        (m) => m.PanelButtonSharedForeignReceiverInputScene,
      ),
  },
  [SceneType.PAYMENT_SHARED_FOREIGN_FORM_SCENE]: {
    shownAs: 'sheet',
    load: () =>
      import('./foreign/sub-forms/PaymentSharedForeignFormScene').then(
        (m) => m.PaymentSharedForeignFormScene,
      ),
  },
  [SceneType.PAYMENT_DATE_PICKER]: {
    shownAs: 'sheet',
    load: () =>
      import('./date-picker/PaymentDatePickerScene').then((m) => m.PaymentDatePickerScene),
  },
  [SceneType.GIRO_SCANNER]: {
    shownAs: 'overlay',
    load: () => import('./giro-scanner/GiroScannerScene').then((m) => m.GiroScannerScene),
    options: giroScannerNavigationOptions,
  },
  [SceneType.PAYMENT_SCAN_PAY]: {
    shownAs: 'overlay',
    load: () => import('./scan-pay/PaymentScanPayScene').then((m) => m.PaymentScanPayScene),
    options: paymentScanPaySceneOptions,
  },
  [SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT]: {
    shownAs: 'overlay',
    load: () =>
      import('./future-payments/EditFutureAvtalegiroPaymentScene').then(
        (m) => m.EditFutureAvtalegiroPaymentScene,
      ),
  },
  [SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO]: {
    shownAs: 'overlay',
    load: () =>
      import('./future-payments/EditFutureGiroPaymentNOScene').then(
        (m) => m.EditFutureGiroPaymentNOScene,
      ),
  },
  [SceneType.EDIT_FUTURE_MONEY_TRANSFER]: {
    shownAs: 'overlay',
    load: () =>
      import('./future-payments/EditFutureMoneyTransferScene').then(
        (m) => m.EditFutureMoneyTransferScene,
      ),
  },
};
