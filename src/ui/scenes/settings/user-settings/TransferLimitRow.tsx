import { useSelector } from 'react-redux';
import { hasPaymentLimit } from '~/api/queries/payments/hasPaymentLimit';
import { useTransactionLimit } from '~/api/queries/payments/useTransactionLimit';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { localeSelector } from '~/content/locale/localeReducer';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';

const { transferLimit } = obtainFunctionalTestElements(SceneType.USER_SETTINGS);

export const TransferLimitRow = ({ title }: { title: string }) => {
  const { formatCurrency } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const { data, error } = useTransactionLimit();
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  const { genericErrorTitle } = getFallbackErrorLabels(useSelector(localeSelector.locale));
  // Customers without a limit see nothing.
  const otherwise = error && !data ? genericErrorTitle : '';
  return (
    <BoxInput
      title={title}
      value={
        hasPaymentLimit(data) ? formatCurrency(data.paymentLimit, data.currencyCode) : otherwise
      }
      onPress={() => navigateRequest(MutedSceneProcedures.transferLimitScene())}
      testID={transferLimit}
    />
  );
};
