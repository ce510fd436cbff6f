import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useOnPaymentSuccess } from './useOnPaymentSuccess';

/**
 * Says that the bank may have done what it was asked for although it hasn't answered. `showOrders`
 * leads to where the customer can see what has become of it: all that it may have changed is read anew.
 */
export const useExplainUnconfirmed = () => {
  const showErrorModal = useErrorModal();
  const isOpen = useIsSceneOpen();
  const refreshAccounts = useOnPaymentSuccess();
  const { unansweredOrderTitle, unansweredOrderMessage } = getFallbackErrorLabels(
    useSelector(localeSelector.locale),
  );
  return (error: unknown, showOrders: () => void, buttonTitle = '') => {
    void queryClient.invalidateQueries();
    // The bank may stay silent for a while: a balance from before would say that nothing was paid.
    refreshAccounts();
    showErrorModal({
      error,
      title: unansweredOrderTitle,
      message: unansweredOrderMessage,
      accept: [buttonTitle, () => isOpen() && showOrders()],
    });
  };
};
