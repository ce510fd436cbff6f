import {
  creditorNameFromGiroCreditorSwedenDetails,
  useGetGiroCreditorSwedenDetails,
} from '~/api/queries/payments/useGetGiroCreditorSwedenDetails';
import type { GiroSystemTypeSE } from '~/api/types/enums';

/** Nothing while the number is incomplete, or unknown to the bank. */
export const useCreditorName = (giroType?: GiroSystemTypeSE, giroNumber?: string) => {
  const { data, isFetching } = useGetGiroCreditorSwedenDetails(
    giroType && giroNumber ? { giroType, giroNumber } : undefined,
  );
  return { creditorName: creditorNameFromGiroCreditorSwedenDetails(data), isFetching };
};
