import { useTerms } from '~/api/queries/terms/useTerms';
import { TermScope, TermStatus } from '~/api/types/terms';

/** Whether the insurer may tell the bank about the customer's policies. */
export const usePskTerms = () => {
  const { data, isFetching, error } = useTerms({ scope: TermScope.PSK });
  const term = data?.[0];
  return { isFetching, error, accepted: term?.status === TermStatus.ACCEPTED, term };
};
