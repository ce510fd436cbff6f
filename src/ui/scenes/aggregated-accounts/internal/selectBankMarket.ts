import { TinkMarket } from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';

const isTinkMarket = (country: string): country is TinkMarket =>
  Object.values<string>(TinkMarket).includes(country);

/** Where the bank is at home. The customer may look for banks in another market. */
export const selectBankMarket = (state: RootState): TinkMarket => {
  const country = dataContextSelector.country(state);
  return isTinkMarket(country) ? country : TinkMarket.DK;
};
