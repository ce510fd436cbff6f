import type { TarnAccount } from '~/api/types/accounts';
import type { BankProduct } from '~/content/dataContext/BankProduct';

export type OrderCardForm = {
  account?: TarnAccount;
  card?: BankProduct;
  cardTypeId?: string;
  /** The bank first looks whether the customer is known not to pay. */
  paymentRemarkRequired?: boolean;
  paymentRemarkConsent?: boolean;
};

export const noCard = {
  card: undefined,
  cardTypeId: undefined,
  paymentRemarkRequired: undefined,
  paymentRemarkConsent: undefined,
} satisfies OrderCardForm;
