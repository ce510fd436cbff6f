import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { queryClient } from '~/api/provider/queryClient';
import { getTarnAccountsQueryKey } from '~/api/queries/accounts/tarnAccountsQueryKeys';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';

/** In place of the accounts while they are read, or when the bank didn't give them. */
export const MissingAccounts = () => {
  const { isLoading, error } = useAccounts();
  // The page stays open behind the other tabs; nothing else would ask the bank again.
  const isFocused = useIsFocused();
  const readFailedAgain = useEffectEvent(() => {
    if (error) {
      void queryClient.invalidateQueries({ queryKey: getTarnAccountsQueryKey() });
    }
  });
  useEffect(() => {
    if (isFocused) {
      readFailedAgain();
    }
  }, [isFocused]);
  return (
    <LoadView loading={isLoading}>
      {error ? <FailedListPlaceholder error={error} /> : null}
    </LoadView>
  );
};
