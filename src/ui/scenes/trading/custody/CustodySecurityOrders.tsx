import { StyleSheet, View } from 'react-native';
import { TradeOrderStatus } from '~/api/types/custody';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureEnabled } from '~/core/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { styling } from '~/ui/components/layout/styling';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { CustodyTradeOrdersList } from '~/ui/scenes/trading/shared/orders/CustodyTradeOrdersList';

type Props = { custodyAccountCombinedKey: string };

const OrdersHeader = (account: Props) => {
  const { labels } = useLabelProvider<'activeSecurityOrders' | 'showExpiredOrdersButtonLabel'>();
  const { navigateRequest } = useAppNavigation();
  return (
    <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.INVESTMENT_VIEW_EXPIRED_ORDERS}>
      <View style={styles.header}>
        <TextPlain text={labels.activeSecurityOrders} fontSize={13} uppercase numberOfLines={1} />
        <ButtonShy
          title={labels.showExpiredOrdersButtonLabel}
          type="action"
          paddingHorizontal={0}
          onPress={() => navigateRequest(MutedSceneProcedures.expiredCustodyOrdersScene(account))}
        />
      </View>
    </SitecoreFeatureEnabled>
  );
};

/** The orders of a custody account that wait for their price. */
export const CustodySecurityOrders = (account: Props) => (
  <View style={[styles.fill, { marginBottom: useDashboardTabBarProps().tabBarSafeHeight }]}>
    <CustodyTradeOrdersList
      {...account}
      status={TradeOrderStatus.ACTIVE}
      headerComponent={<OrdersHeader {...account} />}
    />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
});
