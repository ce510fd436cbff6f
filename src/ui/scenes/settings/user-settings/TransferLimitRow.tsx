import { hasPaymentLimit } from '~/api/queries/payments/hasPaymentLimit';
import { useTransactionLimit } from '~/api/queries/payments/useTransactionLimit';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';

const { transferLimit } = obtainFunctionalTestElements(SceneType.USER_SETTINGS);

export const TransferLimitRow = ({ title }: { title: string }) => {
  const { formatCurrency } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const { data } = useTransactionLimit();
  return (
    <BoxInput
      title={title}
      value={hasPaymentLimit(data) ? formatCurrency(data.paymentLimit, data.currencyCode) : ''}
      onPress={() => navigateRequest(MutedSceneProcedures.transferLimitScene())}
      testID={transferLimit}
    />
  );
};
