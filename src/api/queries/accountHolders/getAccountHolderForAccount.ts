import {
  isTarnAccount,
  isTarnAccountHolder,
  isTinkAccountHolder,
} from '~/api/guards/accountGuards';
import type { AccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';

export const getAccountHolderForAccount = (
  holders: readonly AccountHolder[],
  account: TarnAccount | TinkAccount,
): AccountHolder | undefined =>
  isTarnAccount(account)
    ? holders
        .filter(isTarnAccountHolder)
        .find(({ selfServiceAgreement }) => selfServiceAgreement === account.agreementCombinedKey)
    : holders.filter(isTinkAccountHolder).find(({ id }) => id === account.credentialsId);
