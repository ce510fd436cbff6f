import { useMutation, useMutationState } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { eInvoicesQueryCategory } from '~/api/queries/eInvoices/useEInvoices';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import { paymentItemsQueryCategory } from '~/api/queries/outbox/usePaymentItems';
import type { PaymentItem } from '~/api/types/paymentItems';
import { getEInvoice, getPaymentItemKey, isEInvoice } from './paymentItemKinds';

type Items = readonly PaymentItem[];

const mutationKey = ['deleteOutboxItems'];
const lists = [[paymentItemsQueryCategory], [eInvoicesQueryCategory]];

const removeFromLists = async (keys: readonly string[]) => {
  for (const queryKey of lists) {
    // A list that is on its way would bring them back.
    await queryClient.cancelQueries({ queryKey });
    queryClient.setQueriesData<Items>({ queryKey }, (listed) =>
      listed?.filter((item) => !keys.includes(getPaymentItemKey(item))),
    );
  }
};

/** Deletes what the bank lets go; the rest fails. */
export const useDeleteAtBank = () => {
  const api = useApi();

  const deletePayments = async (items: Items) => {
    const keys = items.map(getPaymentItemKey);
    if (keys.length > 0) {
      await api.deletePaymentItems({ items: keys });
    }
    return keys;
  };
  const { mutateAsync } = useMutation({
    mutationKey,
    mutationFn: async (items: Items) => {
      const outcomes = await Promise.allSettled([
        deletePayments(items.filter((item) => !isEInvoice(item))),
        ...items.filter(isEInvoice).map(async (item) => {
          const { eInvoiceId, agreementCombinedKey } = getEInvoice(item);
          await api.deleteEInvoice({ eInvoiceId, agreementCombinedKey });
          return [eInvoiceId];
        }),
      ]);
      await removeFromLists(
        outcomes.flatMap((outcome) => (outcome.status === 'fulfilled' ? outcome.value : [])),
      );
      for (const queryKey of [...lists, [notificationsCountQueryCategory]]) {
        void queryClient.invalidateQueries({ queryKey });
      }
      const failure = outcomes.find(({ status }) => status === 'rejected');
      if (failure?.status === 'rejected') {
        throw failure.reason;
      }
    },
  });
  return mutateAsync;
};

/** Leaves out what the customer is deleting: the bank lists it until that is done. */
export const useWithoutDeleted = () => {
  const deleted = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => (state.variables as Items).map(getPaymentItemKey),
  }).flat();
  return (items: Items) => items.filter((item) => !deleted.includes(getPaymentItemKey(item)));
};
