import { useQueryClient } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { useApi } from '~/api/provider/useApi';
import {
  paperflowEnrolmentsQueryOptions,
  usePaperflowEnrollments,
} from '~/api/queries/scanAndPay/usePaperflowEnrollments';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';

const useSelectedAgreements = () =>
  useSelector(companySelectorSelector.selectedSelfServiceAgreements);

export const usePaperflowEnrollmentsForSelectedAgreements = (enabled = true) =>
  usePaperflowEnrollments(useSelectedAgreements(), { enabled });

/** For the moment of sending: an answer that the cache still has will do. */
export const useFetchPaperflowEnrolmentsForSelectedAgreements = () => {
  const api = useApi();
  const queryClient = useQueryClient();
  const agreements = useSelectedAgreements();
  return () => queryClient.fetchQuery(paperflowEnrolmentsQueryOptions(api, agreements));
};
