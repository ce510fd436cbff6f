import type { CustodyAccountKeyPayload } from '~/api/types/custody';
import { TradeOrderStatus } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { CustodyTradeOrdersList } from '~/ui/scenes/trading/shared/orders/CustodyTradeOrdersList';

const ExpiredCustodyOrders = ({ route }: SceneProps<CustodyAccountKeyPayload>) => (
  <HubSpokeContainer>
    <CustodyTradeOrdersList
      status={TradeOrderStatus.EXPIRED}
      custodyAccountCombinedKey={route.params.payload.custodyAccountCombinedKey}
    />
  </HubSpokeContainer>
);

/** The orders of a custody account that nobody met in time. */
export const ExpiredCustodyOrdersScene = sceneConnect(ExpiredCustodyOrders, {
  sceneType: SceneType.EXPIRED_CUSTODY_ORDERS,
});
