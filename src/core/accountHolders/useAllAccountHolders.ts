import {
  type TarnAccountHolderLists,
  useTarnAccountHolders,
} from '~/api/queries/accountHolders/useTarnAccountHolders';
import { useTinkAccountHolders } from '~/api/queries/aggregatedAccounts/useTinkAccountHolders';
import type { AccountHolder } from '~/api/types/accountHolders';
import { usePSD2Available } from '~/core/featureFlags/usePSD2Available';

export type AllAccountHolders = Omit<TarnAccountHolderLists, 'all'> & {
  /** Companies, private agreements, and connections to other banks. */
  readonly all: readonly AccountHolder[];
};

/** Those of this bank are there without waiting for other banks, and whether or not these answer. */
export const useAllAccountHolders = () => {
  const tarnQuery = useTarnAccountHolders();
  const tinkQuery = useTinkAccountHolders({ enabled: usePSD2Available() });
  const data: AllAccountHolders | undefined = tarnQuery.data && {
    ...tarnQuery.data,
    all: [...tarnQuery.data.all, ...(tinkQuery.data ?? [])],
  };
  return {
    data,
    isLoading: tarnQuery.isLoading || tinkQuery.isLoading,
    error: tarnQuery.error ?? tinkQuery.error,
  };
};
