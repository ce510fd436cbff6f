import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useRefreshAccounts } from '~/core/accountHolders/useRefreshAccounts';
import { PullRefreshContainer } from '~/ui/components/scroll/PullRefreshContainer';
import { usePullToRefreshProps } from '~/ui/components/scroll/usePullToRefreshProps';
import { MissingAccounts } from '~/ui/views/accounts/MissingAccounts';
import { AccountOverviewScrollView } from './AccountOverviewScrollView';
import { useAccountOverview } from './useAccountOverview';

/** The accounts of those whom the customer acts for; pulling them down reads the balances anew. */
export const AccountOverview = () => {
  const accountOverview = useAccountOverview();
  const scrollSharedValue = useSharedValue(0);
  const [refreshing, setRefreshing] = useState(false);
  const refreshAccounts = useRefreshAccounts();
  const refresh = async () => {
    setRefreshing(true);
    await refreshAccounts();
    setRefreshing(false);
  };
  const { refreshControl } = usePullToRefreshProps(refresh, refreshing);

  return accountOverview ? (
    <PullRefreshContainer
      refreshing={refreshing}
      scrollValue={scrollSharedValue}
      spinnerThemeType="dark"
      style={styles.container}
    >
      <AccountOverviewScrollView
        accountOverview={accountOverview}
        scrollSharedValue={scrollSharedValue}
        refreshControl={refreshControl}
      />
    </PullRefreshContainer>
  ) : (
    <MissingAccounts />
  );
};

const styles = StyleSheet.create({ container: { flex: 1 } });
