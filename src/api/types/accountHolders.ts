import type { PrimaryOwnerType } from './agreements';
import type { AccountHolderType } from './enums';
import type { TinkCredential, TinkProvider } from './tink';

interface TarnAccountHolderOf<Type extends AccountHolderType> {
  readonly id: string;
  readonly name: string;
  readonly type: Type;
  /** The key that account, payment and agreement calls take. */
  readonly selfServiceAgreement: string;
  readonly sortingKey: number;
  readonly ownedByPersonLoggedIn: boolean;
  readonly primaryOwnerType: PrimaryOwnerType;
}

export type PrivateAccountHolder = TarnAccountHolderOf<typeof AccountHolderType.PRIVATE>;
export type CompanyAccountHolder = TarnAccountHolderOf<typeof AccountHolderType.BUSINESS>;

/** An agreement with this bank. */
export type TarnAccountHolder = PrivateAccountHolder | CompanyAccountHolder;

/** A connection to another bank. */
export interface TinkAccountHolder {
  readonly id: string;
  readonly name: string;
  readonly type: typeof AccountHolderType.TINK;
  readonly credential: TinkCredential;
  readonly associatedProvider?: TinkProvider;
}

/**
 * Holders are copied into the store and into the customer settings and compared field by field, so
 * they carry nothing but these fields.
 */
export type AccountHolder = TarnAccountHolder | TinkAccountHolder;
