import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';

/** What a screen hands back on which a part of the transfer was typed, and checked by the bank. */
export type ForeignSubFormResult = {
  /** A whole copy, of which the opener takes the fields that the screen edits. */
  readonly formValues: ForeignTransferFormValues;
  readonly validateForeignTransferResponse: ValidateForeignTransferResponse;
  readonly automaticallyChangedDate: boolean;
};

/** What such a screen is opened with. */
export type ForeignSubFormPayload = ForeignSubFormResult & {
  readonly futurePaymentCombinedKey?: string;
  readonly onSubmit: (result: ForeignSubFormResult) => void;
};

/** The part that is edited. */
export const PaymentSharedForeignFormSceneConsumer = {
  BANK_INFORMATION: 'BankInformation',
  DATE_INFORMATION: 'DateInformation',
  RECEIVER_INFORMATION: 'ReceiverInformation',
} as const;
export type PaymentSharedForeignFormSceneConsumer =
  (typeof PaymentSharedForeignFormSceneConsumer)[keyof typeof PaymentSharedForeignFormSceneConsumer];

export type PaymentSharedForeignFormScenePayload = ForeignSubFormPayload & {
  readonly sceneConsumer: PaymentSharedForeignFormSceneConsumer;
};
