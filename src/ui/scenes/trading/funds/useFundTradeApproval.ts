import { useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { TradeFundsPayload } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { compileNumberOfFundsLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useTradeApproval } from '../panels/useTradeApproval';

export const FUND_TRADE_ERROR_CONFIG = { ...NAVIGATE_BACK_ERROR_CONFIG, omitDetails: true };

/** The swipe is the approval: funds are traded without a signature. */
export const useFundTradeApproval = (numberOfFunds: number, onSuccess?: () => void) => {
  const api = useApi();
  const queryClient = useQueryClient();
  const { labels } = useLabelProvider<'numberOfFunds' | 'tradeCompleteMessage'>(
    SceneType.FUND_TRADE,
  );
  return useTradeApproval<TradeFundsPayload>({
    send: async (order) => {
      await api.tradeFunds(order);
      return undefined;
    },
    receipt: {
      title: compileNumberOfFundsLabel(labels.numberOfFunds, {
        numberOfFunds: String(numberOfFunds),
      }),
      message: labels.tradeCompleteMessage,
    },
    errorConfig: FUND_TRADE_ERROR_CONFIG,
    onSuccess: () => {
      // In the background: the receipt doesn't wait for it.
      void queryClient.invalidateQueries();
      onSuccess?.();
    },
  });
};
