import type { AutoGiroCreditorDetails } from '~/api/types/paymentAgreements';

export type BGNumberPayload = {
  readonly bgNumber?: string;
  /** With a payee number if the creditor asks for one. */
  readonly onSubmit: (bgNumber: string, payeeNumber?: string) => void;
};

export type CreditorSearchPayload = {
  /** The screen stays open: whoever opened it closes it. */
  readonly onSubmit: (bgNumber: string, details: AutoGiroCreditorDetails) => void;
};

export type PayeeNumberPayload = {
  readonly autoGiroCreditorName: string;
  readonly autoGiroCreditorBgNumber: string;
  /** Where the customer finds the number. */
  readonly autoGiroPayeeNumberDescription: string;
  readonly onSubmit: (payeeNumber: string) => void;
};
