import { type MutationStatus, useMutation, useMutationState } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { eInvoicesQueryCategory } from '~/api/queries/eInvoices/useEInvoices';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import { paymentItemsQueryCategory } from '~/api/queries/outbox/usePaymentItems';
import { PaymentItemSource } from '~/api/types/enums';
import { DeletePaymentItemStatus, type PaymentItem } from '~/api/types/paymentItems';
import { getEInvoice, getPaymentItemKey, isEInvoice } from '../shared/paymentItemKinds';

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

/** Deletes what the bank lets go. Fails if something stays. */
export const useDeleteAtBank = () => {
  const api = useApi();

  const deletePayments = async (items: Items) => {
    if (items.length === 0) {
      return [];
    }
    const { items: outcomes = [] } = await api.deletePaymentItems({
      items: items.map(getPaymentItemKey),
    });
    return outcomes
      .filter(({ status }) => status === DeletePaymentItemStatus.SUCCESS)
      .map(({ paymentItemCombinedKey }) => paymentItemCombinedKey);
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
      const deleted = outcomes.flatMap((outcome) =>
        outcome.status === 'fulfilled' ? outcome.value : [],
      );
      await removeFromLists(deleted);
      for (const queryKey of [...lists, [notificationsCountQueryCategory]]) {
        void queryClient.invalidateQueries({ queryKey });
      }
      const failure = outcomes.find(({ status }) => status === 'rejected');
      if (failure?.status === 'rejected') {
        throw failure.reason;
      }
      if (deleted.length < items.length) {
        throw new Error('The bank has not deleted everything');
      }
    },
  });
  return mutateAsync;
};

/** The bank may list these for a while after it has deleted them. They never come back under their keys. */
const madeOutOnce: readonly PaymentItemSource[] = [
  PaymentItemSource.OUTBOX,
  PaymentItemSource.PAYMENTS_FILE,
];

const isGone = ({ itemSource }: PaymentItem, deletion: MutationStatus) =>
  deletion === 'pending' || (deletion === 'success' && madeOutOnce.includes(itemSource));

/**
 * Leaves out what the customer deletes, unless the bank keeps it. They go on with the `successor`, which
 * has taken the place of what they deleted last.
 */
export const useWithoutDeleted = (listed: Items) => {
  const deletions = useMutationState({
    filters: { mutationKey },
    select: ({ state: { status, variables } }) => ({
      isPending: status === 'pending',
      keys: (variables as Items).filter((item) => isGone(item, status)).map(getPaymentItemKey),
    }),
  });
  const deleted = deletions.flatMap(({ keys }) => keys);
  const isKept = (item: PaymentItem) => !deleted.includes(getPaymentItemKey(item));
  const items = listed.filter(isKept);

  const latest = deletions.at(-1);
  const place = latest?.isPending
    ? listed.findIndex((item) => latest.keys.includes(getPaymentItemKey(item)))
    : -1;
  const successor = place < 0 ? undefined : (listed.slice(place).find(isKept) ?? items.at(-1));
  return { items, successor };
};
