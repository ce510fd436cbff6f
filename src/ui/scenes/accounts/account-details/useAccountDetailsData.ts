import { useAccountDetails } from '~/api/queries/accounts/useAccountDetails';
import { useHasRole } from '~/api/queries/users/useHasRole';
import type { GetAccountDetailsPayload } from '~/api/types/accounts';
import { Role } from '~/api/types/users';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { usePaymentCardsForAccounts } from '~/ui/scenes/cards/shared/usePaymentCardsForAccounts';

/** What the bank knows of one account, and what the customer may do with it. */
export const useAccountDetailsData = (payload?: GetAccountDetailsPayload) => {
  const { data: details, isFetching, error } = useAccountDetails(payload);
  const cards = usePaymentCardsForAccounts(payload && [payload.accountCombinedKey]);
  const hasCards = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENT_CARDS);
  const roles = useHasRole(Role.NEMKONTO_CHANGE, details?.agreementCombinedKey);
  useErrorHandler(roles.error, SUPPRESS_ERROR_CONFIG);
  return {
    details,
    error,
    paymentCards: hasCards ? (cards.data ?? []) : [],
    enableChangeNemkonto: details?.nemKontoMark !== true && roles.hasRole,
    isLoading: isFetching || cards.isLoading || roles.isLoading,
  };
};
