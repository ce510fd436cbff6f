import type {
  AccountHolder,
  CompanyAccountHolder,
  PrivateAccountHolder,
  TarnAccountHolder,
  TinkAccountHolder,
} from '~/api/types/accountHolders';
import type { SwiftAccount, TarnAccount } from '~/api/types/accounts';
import type { CustodyAccount } from '~/api/types/custody';
import { AccountHolderType, ProductType } from '~/api/types/enums';
import type { TinkAccount } from '~/api/types/tink';
import type { UserAccountAccess } from '~/api/types/users';
import { AssertionError, describeValue } from '~/base/errors/errors';
import { hasKey, hasValue } from './plainValueGuards';

export const isTarnAccount = (account: object): account is TarnAccount =>
  hasValue(account, 'ownerList');

export const isTinkAccount = (account: object): account is TinkAccount => hasValue(account, 'id');

export const isCustodyAccount = (account: object): account is CustodyAccount =>
  hasValue(account, 'custodyAccountCombinedKey');

export const isTarnLoanAccount = (account: Pick<TarnAccount, 'productType'>): boolean =>
  account.productType === ProductType.LOAN;

export const isSwiftAccount = (account: object): account is SwiftAccount =>
  hasKey(account, 'accountType') && account.accountType === 'swiftkonto';

export const isUserTarnAccountPermissionDetails = (details: object): details is UserAccountAccess =>
  hasKey(details, 'userRole');

export const isCompanyAccountHolder = (holder: AccountHolder): holder is CompanyAccountHolder =>
  holder.type === AccountHolderType.BUSINESS;

export const isPrivateAccountHolder = (holder: AccountHolder): holder is PrivateAccountHolder =>
  holder.type === AccountHolderType.PRIVATE;

export const isTarnAccountHolder = (holder: AccountHolder): holder is TarnAccountHolder =>
  isCompanyAccountHolder(holder) || isPrivateAccountHolder(holder);

export const isTinkAccountHolder = (holder: AccountHolder): holder is TinkAccountHolder =>
  holder.type === AccountHolderType.TINK;

export function assertIsTarnAccount(account: object): asserts account is TarnAccount {
  if (!isTarnAccount(account)) {
    throw new AssertionError(`Unexpected TArn account: ${describeValue(account)}`);
  }
}
