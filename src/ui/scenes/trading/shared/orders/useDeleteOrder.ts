import { type InfiniteData, useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { infiniteCustodyTradeOrdersQueryCategory } from '~/api/queries/custody/useInfiniteCustodyTradeOrder';
import type { CustodyTradeOrdersPage } from '~/api/types/custody';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useBusyOverlay } from '~/ui/scenes/signing/shared/useBusyOverlay';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { orderSigningOptions } from './orderSigningOptions';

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

/** Has the deletion signed. The customer sees the orders meanwhile, read anew. */
export const useDeleteOrder = () => {
  const { mutateAsync, isPending } = useOptimisticDeleteOrder();
  // They are signed one at a time: another one would be dropped without a word.
  useBusyOverlay('DeleteSecurityOrder', isPending);
  const { save } = useSaving<Order>({
    kind: 'setting',
    errorConfig: NAVIGATE_TO_POST_COMPANY_SELECTOR,
    send: mutateAsync,
    signingOptions: orderSigningOptions,
    onSaved: () => undefined,
  });
  return (tradeOrderCombinedKey: string) => save({ tradeOrderCombinedKey });
};
