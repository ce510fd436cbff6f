import { useSecurityTransactionDetails } from '~/api/queries/custody/useSecurityTransactionDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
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
  return (
    <SecurityReceipt
      title={securityName}
      security={data}
      isLoading={isLoading}
      error={error}
      details={data ? createSecurityTransactionDetailsInformation(data, intl, labels) : []}
    />
  );
};

export const SecurityTransactionDetailsScene = sceneConnect(TransactionDetails, {
  sceneType: SceneType.SECURITY_TRANSACTION_DETAILS,
});
