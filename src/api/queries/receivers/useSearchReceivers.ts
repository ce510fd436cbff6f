import { type QueryKey, useQuery } from '@tanstack/react-query';
import { hasValue } from '~/api/guards/plainValueGuards';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  Receiver,
  SearchReceiversPayload,
  SearchReceiversResponse,
} from '~/api/types/receivers';
import { assertExists } from '~/base/assertExists';

export const searchReceiversQueryCategory = 'searchReceivers';

export const getSearchReceiversQueryKey = (payload?: Partial<SearchReceiversPayload>): QueryKey => [
  searchReceiversQueryCategory,
  payload,
];

type Options = QueryAccessorOptions<SearchReceiversResponse>;

const expectPayload = (payload?: SearchReceiversPayload) =>
  assertExists(payload, 'Expected payload to exist in searchReceivers query');

/** Who is saved without an account can't be paid. */
const isPayable = ({ moneyTransfer, giroPayment }: Receiver) =>
  (!moneyTransfer || hasValue(moneyTransfer.creditAccount, 'number')) &&
  (!giroPayment || hasValue(giroPayment.giroData, 'giroNumber'));

/** The back end keeps an account as it was sent: with the blanks and points of the country. */
const withPlainNumber = (receiver: Receiver): Receiver => {
  const { moneyTransfer } = receiver;
  if (!moneyTransfer) {
    return receiver;
  }
  const { creditAccount } = moneyTransfer;
  const number = creditAccount.number.replace(/\D/g, '');
  return {
    ...receiver,
    moneyTransfer: { ...moneyTransfer, creditAccount: { ...creditAccount, number } },
  };
};

export const readReceivers = async (answer: Promise<SearchReceiversResponse>) => {
  const found = await answer;
  return { ...found, content: (found.content ?? []).filter(isPayable).map(withPlainNumber) };
};

/** Saved receivers of business customers: those of the agreements in `filters`. */
export const useSearchReceivers = (payload?: SearchReceiversPayload, options?: Options) => {
  const api = useApi();
  return useQuery({
    queryKey: getSearchReceiversQueryKey(payload),
    queryFn: () => readReceivers(api.searchReceivers(expectPayload(payload))),
    enabled: payload !== undefined,
    ...options,
  });
};

/** Saved receivers of private customers. */
export const useSearchReceiversPrivate = (payload?: SearchReceiversPayload, options?: Options) => {
  const api = useApi();
  return useQuery({
    queryKey: getSearchReceiversQueryKey(payload),
    queryFn: () => readReceivers(api.searchReceiversPrivate(expectPayload(payload))),
    enabled: payload !== undefined,
    ...options,
  });
};
