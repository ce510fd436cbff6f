import type { ScanPayVoucher } from '~/api/types/paymentItems';
import type { Receiver } from '~/api/types/receivers';
import type { ExternalReferences } from '~/api/types/transactions';
import type { PaymentDomesticTransferType } from './PaymentDomesticTransferType';
import type {
  PaymentDKGiroTransferType,
  PaymentSEGiroTransferType,
} from './PaymentGiroTransferTypes';
import type { PaymentPayloadType } from './PaymentPayloadType';
import type { PaymentTransferType } from './PaymentTransferType';

/** What the payment scene is opened with; without it, an empty payment begins. */
export type PaymentPayload = {
  /** The form to show. Without it the customer chooses among the tabs. */
  readonly type?: PaymentTransferType;
  readonly payloadType?: PaymentPayloadType;
  /** Prefills the form of this type, by the names of its fields. */
  readonly values?: Readonly<Record<string, unknown>>;
  /** The panel that the first press of the amount's "next" opens. */
  readonly currentIndexAfterNextButtonPress?: number;
  /** Opens on this panel if it lies before the first one with an empty field. */
  readonly requestInitialPanelIndex?: number;
  /** The tab that Swedish payments begin with; spelt so by those who open them. */
  readonly initialPaymentTap?: PaymentTransferType;
  readonly domesticTransferType?: PaymentDomesticTransferType;
  readonly paymentDKGiroTransferType?: PaymentDKGiroTransferType;
  readonly paymentSEGiroTransferType?: PaymentSEGiroTransferType;
  /** The saved receiver that a payment slip goes to. */
  readonly receiver?: Receiver;
  /** The photographed bill that is paid. */
  readonly voucher?: ScanPayVoucher;
  readonly externalReferences?: ExternalReferences;
  /** The payment in the outbox that this one replaces. */
  readonly outboxCombinedKey?: string;
  /** The payment to come that is changed. */
  readonly futurePaymentCombinedKey?: string;
  readonly agreementCombinedKey?: string;
  readonly eInvoiceId?: string;
  readonly minimumAmount?: number;
  readonly toBankName?: string;
};
