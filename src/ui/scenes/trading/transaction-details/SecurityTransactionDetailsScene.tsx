import { useSecurityTransactionDetails } from '~/api/queries/custody/useSecurityTransactionDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SecurityReceipt } from '../panels/SecurityReceipt';
import {
  createSecurityTransactionDetailsInformation,
  type SecurityTransactionDetailsLabels,
} from './createSecurityTransactionDetailsInformation';

export type SecurityTransactionDetailsPayload = {
  readonly transactionCombinedKey: string;
  readonly securityName: string;
};

const TransactionDetails = ({ route }: SceneProps<SecurityTransactionDetailsPayload>) => {
  const { transactionCombinedKey, securityName } = route.params.payload;
  const { labels } = useLabelProvider<SecurityTransactionDetailsLabels>();
  const intl = useIntl();
  const { data, isLoading, error } = useSecurityTransactionDetails({ transactionCombinedKey });
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  return (
    <SecurityReceipt
      title={securityName}
      security={data}
      isLoading={isLoading}
      details={data ? createSecurityTransactionDetailsInformation(data, intl, labels) : []}
    />
  );
};

export const SecurityTransactionDetailsScene = sceneConnect(TransactionDetails, {
  sceneType: SceneType.SECURITY_TRANSACTION_DETAILS,
});
