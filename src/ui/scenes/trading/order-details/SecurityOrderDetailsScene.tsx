import { useSecurityOrderDetails } from '~/api/queries/custody/useSecurityOrderDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SecurityReceipt } from '../panels/SecurityReceipt';
import {
  createSecurityOrderDetailsInformation,
  type SecurityOrderDetailsLabels,
} from './createSecurityOrderDetailsInformation';

export type SecurityOrderDetailsPayload = {
  readonly tradeOrderCombinedKey: string;
  readonly securityName: string;
};

const OrderDetails = ({ route }: SceneProps<SecurityOrderDetailsPayload>) => {
  const { tradeOrderCombinedKey, securityName } = route.params.payload;
  const { labels } = useLabelProvider<SecurityOrderDetailsLabels>();
  const intl = useIntl();
  const { data, isLoading, error } = useSecurityOrderDetails({ tradeOrderCombinedKey });
  return (
    <SecurityReceipt
      title={securityName}
      security={data}
      isLoading={isLoading}
      error={error}
      details={data ? createSecurityOrderDetailsInformation(data, intl, labels) : []}
    />
  );
};

export const SecurityOrderDetailsScene = sceneConnect(OrderDetails, {
  sceneType: SceneType.SECURITY_ORDER_DETAILS,
});
