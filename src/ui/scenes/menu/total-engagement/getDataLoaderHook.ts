import { useDataLoaderCards } from '~/api/queries/dataLoaders/useDataLoaderCards';
import { useDataLoaderLifeInsurancePolicies } from '~/api/queries/dataLoaders/useDataLoaderLifeInsurancePolicies';
import { useDataLoaderLoans } from '~/api/queries/dataLoaders/useDataLoaderLoans';
import { useDataLoaderMortgageLoans } from '~/api/queries/dataLoaders/useDataLoaderMortgageLoans';
import { useDataLoaderOtherInsurancePolicies } from '~/api/queries/dataLoaders/useDataLoaderOtherInsurancePolicies';
import { useDataLoaderSecurities } from '~/api/queries/dataLoaders/useDataLoaderSecurities';
import { DataLoaderType } from './DataLoaderType';
import type { DataSet } from './engagementRows';

/** Only cards are asked for by agreement. */
type UseDataLoader = (payload: { agreements: readonly string[] }) => {
  data?: readonly DataSet['data'][];
  isLoading: boolean;
  error: Error | null;
};

const useLifeInsurances: UseDataLoader = () => useDataLoaderLifeInsurancePolicies();
const useLoans: UseDataLoader = () => useDataLoaderLoans();
const useMortgageLoans: UseDataLoader = () => useDataLoaderMortgageLoans();
const useOtherInsurances: UseDataLoader = () => useDataLoaderOtherInsurancePolicies();
const useSecurities: UseDataLoader = () => useDataLoaderSecurities();

const dataLoaderHooks: Readonly<Record<DataLoaderType, UseDataLoader>> = {
  [DataLoaderType.CARD]: useDataLoaderCards,
  [DataLoaderType.LIFE_INSURANCE]: useLifeInsurances,
  [DataLoaderType.LOAN]: useLoans,
  [DataLoaderType.INSURANCE_POLICIE]: useOtherInsurances,
  [DataLoaderType.SECURITY]: useSecurities,
  [DataLoaderType.MORTGAGE]: useMortgageLoans,
};

export const getDataLoaderHook = (type: DataLoaderType) => dataLoaderHooks[type];
