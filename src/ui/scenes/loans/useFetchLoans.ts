import { VyxApiError } from '~/api/errors/VyxApiError';
import { useBRFLoans } from '~/api/queries/loans/useBRFLoans';
import { useDlrLoans } from '~/api/queries/loans/useDlrLoans';
import { useListMortgageLoans } from '~/api/queries/loans/useListMortgageLoans';
import { useSbabLoans } from '~/api/queries/loans/useSbabLoans';
import { useHasRole } from '~/api/queries/users/useHasRole';
import { Country } from '~/api/types/Country';
import { Role } from '~/api/types/users';
import { useIntl } from '~/content/formatting/useIntl';
import { useAvailableAgreements } from '~/core/accountHolders/useAvailableAgreements';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';

/** A lender that doesn't know the customer refuses, and has no loans to show. */
const isRefusal = (error: unknown) =>
  error instanceof VyxApiError && [403, 404].includes(error.statusCode);

/**
 * The customer's mortgage loans at the lenders that work in the bank's country. A lender that doesn't
 * answer has no loans; `error` then says that some may be missing.
 */
export const useFetchLoans = () => {
  const agreements = useAvailableAgreements().map((agreement) => agreement.selfServiceAgreement);
  const { country } = useIntl();
  const isDanish = country === Country.DK || country === Country.FO;
  const role = useHasRole(Role.ZODARIVOREV_LOANS_ACCESS, agreements);

  const mortgageQuery = useListMortgageLoans({ agreements }, { enabled: isDanish && role.hasRole });
  const dlrQuery = useDlrLoans({ agreements }, { enabled: isDanish && agreements.length > 0 });
  const sbabQuery = useSbabLoans({ agreements }, { enabled: country === Country.SE });
  const brfQuery = useBRFLoans({ agreements });
  const lists = [dlrQuery, mortgageQuery, sbabQuery, brfQuery];
  const errors = lists.map(({ error }) => error).filter(Boolean);
  useErrorHandler(errors[0] ?? role.error, SUPPRESS_ERROR_CONFIG);
  // Loans that the bank doesn't show aren't missing either.
  const hasDlr = useSitecoreFeatureFlag(SitecoreFeatureFlagName.DLR_LOANS);
  const isMissed = (error: unknown) => !isRefusal(error) && (hasDlr || error !== dlrQuery.error);

  const hasLoans = lists.some(({ data = [] }) => data.length > 0);
  return {
    // A lender that is asked again doesn't hide what the others have told.
    isLoading:
      role.isLoading || lists.some((list) => list.isLoading && !(list.isFetched && hasLoans)),
    error: errors.find(isMissed) ?? role.error,
    readFailedAgain() {
      for (const list of lists.filter((failed) => failed.error)) {
        void list.refetch();
      }
    },
    mortgageLoans: mortgageQuery.data ?? [],
    dlrLoans: dlrQuery.data ?? [],
    sbabLoans: sbabQuery.data ?? [],
    brfLoans: brfQuery.data ?? [],
  };
};
