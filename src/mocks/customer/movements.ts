import type { CurrencyCode } from '~/api/types/CurrencyCode';
import type { ForeignTransfer } from '~/api/types/foreignTransfers';
import type { GiroData } from '~/api/types/giro';
import type { CreateGiroPaymentRequest, CreateMoneyTransferRequest } from '~/api/types/payments';
import type { ExternalReferences } from '~/api/types/transactions';
import type { DemoContact, DemoShop } from './DemoCustomer';

/** What the shop took, in its own money. */
export type PurchaseAbroad = {
  readonly country: string;
  readonly amount: number;
  readonly currency: CurrencyCode;
  /** What the bank adds for it, in percent. */
  readonly markUp: number;
};

/** How money comes or goes: it decides what the details say of it. */
export type MovementWay =
  | { readonly kind: 'card'; readonly shop: DemoShop; readonly abroad?: PurchaseAbroad }
  | { readonly kind: 'income'; readonly from: DemoContact }
  | {
      readonly kind: 'standingOrder';
      readonly other: DemoContact;
      readonly isPension?: true;
    }
  | {
      readonly kind: 'transfer';
      readonly to: DemoContact;
      /** What the receiver reads. */
      readonly message?: string;
      /** As the customer has sent it. */
      readonly request?: CreateMoneyTransferRequest;
    }
  | { readonly kind: 'bill'; readonly creditor: string }
  | {
      readonly kind: 'slip';
      readonly creditor: string;
      /** As the customer has typed it. */
      readonly giroData?: GiroData;
      readonly request?: CreateGiroPaymentRequest;
    }
  | { readonly kind: 'abroad'; readonly transfer: ForeignTransfer }
  | { readonly kind: 'reservation' }
  | { readonly kind: 'interest' }
  | { readonly kind: 'collection'; readonly parts: readonly Movement[] };

/** Money that comes to an account, or goes: then its value is negative. */
export type Movement = {
  readonly text: string;
  readonly value: number;
  readonly way: MovementWay;
  /** Of a payment: what it was made for. */
  readonly externalReferences?: ExternalReferences;
};

export type DatedMovement = Movement & {
  readonly key: string;
  /** "YYYY-MM-DD" */
  readonly date: string;
};

/** Whole hundredths, so that balances add up. */
export const addAmounts = (...values: readonly number[]): number =>
  values.reduce((sum, value) => sum + Math.round(value * 100), 0) / 100;

export const sumOf = (movements: readonly Movement[]): number =>
  addAmounts(...movements.map(({ value }) => value));
