import type { ValidateAccountNumberResult } from '~/api/types/accounts';

/** An account at any bank, as the customer typed it. */
export type ExternalInputResult = {
  readonly accountNumber?: string;
  /** Norwegian accounts have none of their own. */
  readonly clearingNumber?: string;
  /** Only of a receiver that is to be saved. */
  readonly name?: string;
  /** Whose account it is, as the bank says; of Norwegian accounts. */
  readonly accountNumberInformationName?: string;
  readonly validateAccountNumberResult?: ValidateAccountNumberResult;
};

/** What the screen is opened with on which an account is typed: what it begins with, if anything. */
export type ExternalInputPayload = Omit<ExternalInputResult, 'accountNumberInformationName'> & {
  readonly onSubmit?: (result: ExternalInputResult) => void;
  /** For an agreement instead of a payment. */
  readonly paymentAgreementFlow?: boolean;
  readonly sceneTitle?: string;
  /** A payment to come keeps its KID, so that its receiver must not ask for one. */
  readonly editFuturePaymentMode?: boolean;
};
