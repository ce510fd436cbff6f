import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { queryClient } from '~/api/provider/queryClient';
import { getTarnAccountsQueryKey } from '~/api/queries/accounts/tarnAccountsQueryKeys';
import { tinkAccountsQueryCategory } from '~/api/queries/aggregatedAccounts/useTinkAccounts';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';

/** In place of the accounts while they are read, or when the bank didn't give them. */
export const MissingAccounts = ({ fg }: { fg?: ColorSwatchForeground }) => {
  const { isLoading, error } = useAccounts();
  // The tab stays open behind the others; nothing else would ask the bank again.
  const isFocused = useIsFocused();
  const readFailedAgain = useEffectEvent(() => {
    if (error) {
      void queryClient.invalidateQueries({ queryKey: getTarnAccountsQueryKey() });
      void queryClient.invalidateQueries({ queryKey: [tinkAccountsQueryCategory] });
    }
  });
  useEffect(() => {
    if (isFocused) {
      readFailedAgain();
    }
  }, [isFocused]);
  return (
    <LoadView loading={isLoading} colorTheme={fg?.theme}>
      {error ? <FailedListPlaceholder error={error} color={fg?.color} /> : null}
    </LoadView>
  );
};
