export const BankProductCategory = {
  ACCOUNT: 'Account',
  CARD: 'Card',
} as const;
export type BankProductCategory = (typeof BankProductCategory)[keyof typeof BankProductCategory];

/** A product that customers can order in the app. */
export type BankProduct = {
  category: BankProductCategory;
  title: string;
  description: string;
  /** The bundle of documents that goes with an order. */
  documentBundleName: string;
  cta?: string;
  /** Accounts only. */
  productCode?: string;
  productPageLink?: string;
  /** Cards only: the name of the card type as the back end lists it for an account. */
  cardElementName?: string;
};
