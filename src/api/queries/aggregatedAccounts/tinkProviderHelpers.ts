import type { ListConsentsResponse, TinkMarket, TinkProvider } from '~/api/types/tink';

/**
 * A bank may have several ways to log in; a list of banks names it once, by the first of them, and
 * only in the market of that one.
 */
export const getTinkProvidersByMarket = (
  providers: readonly TinkProvider[],
  market: TinkMarket,
  isOnePerInstitution = false,
): TinkProvider[] => {
  const institutions = new Set<string>();
  return providers.filter((provider) => {
    const isRepeated = institutions.has(provider.financialInstitutionId);
    institutions.add(provider.financialInstitutionId);
    return provider.market === market && !(isOnePerInstitution && isRepeated);
  });
};

export const findConsent = (
  consents: ListConsentsResponse | undefined,
  orgId: string,
  country: TinkMarket,
) =>
  consents?.items.find(
    ({ serviceProvider }) => serviceProvider.orgId === orgId && serviceProvider.country === country,
  );
