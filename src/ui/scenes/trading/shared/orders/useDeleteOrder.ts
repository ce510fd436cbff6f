import { type InfiniteData, useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { infiniteCustodyTradeOrdersQueryCategory } from '~/api/queries/custody/useInfiniteCustodyTradeOrder';
import type { CustodyTradeOrdersPage } from '~/api/types/custody';
import { useDispatchErrorAndIgnoreNavigation } from '~/core/errors/useDispatchErrorAndIgnoreNavigation';
import { isUnconfirmed } from '~/ui/scenes/signing/shared/signAndConfirm';
import { useExplainUnconfirmed } from '~/ui/scenes/signing/shared/useExplainUnconfirmed';
import { useSignOrder } from './useSignOrder';

const queryKey = [infiniteCustodyTradeOrdersQueryCategory];

type OrderPages = InfiniteData<CustodyTradeOrdersPage>;
type Order = { readonly tradeOrderCombinedKey: string };

/** Takes an order out of the lists at once, and puts it back if the bank doesn't take the deletion. */
const useOptimisticDeleteOrder = () => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (order: Order) => api.deleteSecurityOrder(order),
    onMutate: async ({ tradeOrderCombinedKey }) => {
      // A page that is on its way would bring the order back.
      await queryClient.cancelQueries({ queryKey });
      const lists = queryClient.getQueriesData<OrderPages>({ queryKey });
      queryClient.setQueriesData<OrderPages>(
        { queryKey },
        (list) =>
          list && {
            ...list,
            pages: list.pages.map((page) => ({
              ...page,
              data: page.data?.filter(
                (order) => order.tradeOrderCombinedKey !== tradeOrderCombinedKey,
              ),
            })),
          },
      );
      return lists;
    },
    onError: (_error, _order, lists = []) => {
      for (const [key, list] of lists) {
        queryClient.setQueryData(key, list);
      }
    },
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey });
    },
  });
};

/** Never fails: what goes wrong is explained. */
export const useDeleteOrder = () => {
  const { mutateAsync } = useOptimisticDeleteOrder();
  const sign = useSignOrder();
  const explainUnconfirmed = useExplainUnconfirmed();
  const { dispatchError, dispatchErrorAndIgnoreNavigation } = useDispatchErrorAndIgnoreNavigation();

  /** The customer sees the orders already, read anew. */
  const explain = (error: unknown, explainFailure: (error: unknown) => void) =>
    isUnconfirmed(error) ? explainUnconfirmed(error, () => undefined) : explainFailure(error);

  return async (tradeOrderCombinedKey: string) => {
    try {
      const signable = await mutateAsync({ tradeOrderCombinedKey });
      await sign(signable).catch((error) =>
        explain(error, (failure) => dispatchErrorAndIgnoreNavigation(failure)),
      );
    } catch (error) {
      explain(error, dispatchError);
    }
  };
};
