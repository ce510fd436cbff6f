import { useSelector } from 'react-redux';
import {
  useInfiniteSearchReceivers,
  useInfiniteSearchReceiversPrivate,
} from '~/api/queries/receivers/useInfiniteSearchReceivers';
import { ReceiverType } from '~/api/types/receivers';
import { SegmentType } from '~/api/types/SegmentType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { useSegment } from '~/core/accountHolders/useSegment';

const pageSize = 100;

/** Businesses keep their receivers by agreement, private customers for themselves. */
export const useInfiniteReceiversFromSelectedAccountHolders = (
  receiverType: ReceiverType = ReceiverType.MONEY_TRANSFER,
) => {
  const filters = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const isBusiness = useSegment() === SegmentType.BUSINESS;
  const search = { receiverType, pageSize };
  const business = useInfiniteSearchReceivers({ ...search, filters }, { enabled: isBusiness });
  const personal = useInfiniteSearchReceiversPrivate(search, { enabled: !isBusiness });
  return isBusiness ? business : personal;
};
