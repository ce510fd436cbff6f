import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';

/** What a form knows of the bank's checks of its transfer, and how it is told. */
export type ForeignValidation = {
  /** The latest answer. */
  readonly validateForeignTransferResponse?: ValidateForeignTransferResponse;
  readonly updateValidateForeignTransferResponse?: (
    response: ValidateForeignTransferResponse,
  ) => void;
  /** The date was moved because it was too late for it. That happens once. */
  readonly automaticallyChangedDate: boolean;
  readonly setAutomaticallyChangedDate?: (isChanged: boolean) => void;
  /** The payment to come that is changed. */
  readonly futurePaymentCombinedKey?: string;
};

/** For panels, which only show once there is an answer. */
export type AnsweredForeignValidation = Required<
  Omit<ForeignValidation, 'futurePaymentCombinedKey'>
> &
  Pick<ForeignValidation, 'futurePaymentCombinedKey'>;
