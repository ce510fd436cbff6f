import { useBankDays } from '~/api/queries/payments/useBankDays';
import { mapBankDays } from './bankDays';

export const useFetchAndMapBankDays = () => useBankDays(undefined, { select: mapBankDays });
