import {
  creditorNameFromGiroCreditorDenmarkDetails,
  useGetGiroCreditorDenmarkDetails,
} from '~/api/queries/payments/useGetGiroCreditorDenmarkDetails';
import type { GiroTypeDK } from '~/api/types/enums';

/** Nothing while the number is incomplete, or unknown to the bank. */
export const useCreditorName = (giroType?: GiroTypeDK, giroNumber?: string) => {
  const { data, isFetching } = useGetGiroCreditorDenmarkDetails(
    giroType && giroNumber ? { giroType, giroNumber } : undefined,
  );
  return { creditorName: creditorNameFromGiroCreditorDenmarkDetails(data), isFetching };
};
