import { getTinkProvidersByMarket } from '~/api/queries/aggregatedAccounts/tinkProviderHelpers';
import { filterEnabledProviders } from '~/api/queries/aggregatedAccounts/useTinkProviders';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import type { TinkMarket, TinkProvider, TinkProviderAccessType } from '~/api/types/tink';

/** One provider for each bank that the customer may choose. */
export const listBanks = (
  providers: readonly TinkProvider[],
  market: TinkMarket,
  accessTypes: readonly TinkProviderAccessType[],
) => filterEnabledProviders(getTinkProvidersByMarket(providers, market, true), accessTypes);

export const searchBanks = (banks: readonly TinkProvider[], text: string) =>
  banks.filter(({ displayName = '' }) => displayName.toLowerCase().includes(text.toLowerCase()));

/** All ways to log in at the bank of a provider. */
export const getProviderGroup = (providers: readonly TinkProvider[], chosen: TinkProvider) =>
  providers.filter(
    ({ financialInstitutionId }) => financialInstitutionId === chosen.financialInstitutionId,
  );

/** The customer sees accounts at this bank already. */
export const isConnected = (
  { financialInstitutionId }: TinkProvider,
  holders: readonly Pick<TinkAccountHolder, 'associatedProvider'>[],
) =>
  holders.some(
    ({ associatedProvider }) =>
      associatedProvider?.financialInstitutionId === financialInstitutionId,
  );
