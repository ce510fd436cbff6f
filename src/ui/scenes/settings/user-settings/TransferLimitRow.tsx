import { hasPaymentLimit } from '~/api/queries/payments/hasPaymentLimit';
import { useTransactionLimit } from '~/api/queries/payments/useTransactionLimit';
import { obtainFunctionalTestElements } from '~/app/functionalTestIds';
import { useIntl } from '~/content/formatting/useIntl';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { SceneType } from '~/ui/navigation5/SceneType';
import { MutedSceneProcedures } from '~/ui/navigation5/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';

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
