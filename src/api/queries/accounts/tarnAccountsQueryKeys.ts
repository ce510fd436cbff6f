import type { QueryKey } from '@tanstack/react-query';

export const tarnAccountsQueryCategory = 'tarnAccounts';

/** Of one agreement's accounts; without an agreement, of all that the cache holds. */
export const getTarnAccountsQueryKey = (agreementCombinedKey?: string): QueryKey =>
  agreementCombinedKey
    ? [tarnAccountsQueryCategory, agreementCombinedKey]
    : [tarnAccountsQueryCategory];
