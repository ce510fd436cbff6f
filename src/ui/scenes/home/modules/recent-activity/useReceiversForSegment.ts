/*
 * Searches the receivers with the query that fits the customer's segment. Hooks can't be called
 * conditionally, so both queries are set up on each render, and opposite enabled flags pick the
 * one to run.
 */
import { useSelector } from 'react-redux';
import {
  useSearchReceivers,
  useSearchReceiversPrivate,
} from '~/api/queries/receivers/useSearchReceivers';
import type { SearchReceiversPayload } from '~/api/types/receivers';
import { SegmentType } from '~/api/types/SegmentType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { useSegment } from '~/core/accountHolders/useSegment';

/** Businesses keep their receivers by agreement, private customers for themselves. */
export const useReceiversForSegment = (search: Omit<SearchReceiversPayload, 'filters'>) => {
  // The selected agreements go to the business query only, so callers can't pass filters
  // themselves.
  const filters = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const isBusiness = useSegment() === SegmentType.BUSINESS;
  const business = useSearchReceivers({ ...search, filters }, { enabled: isBusiness });
  const personal = useSearchReceiversPrivate(search, { enabled: !isBusiness });
  return isBusiness ? business : personal;
};
