import { useForeignTransferDays } from '~/api/queries/payments/useForeignTransferDays';
import type {
  ForeignTransferDay,
  ListForeignTransferDaysPayload,
} from '~/api/types/foreignTransfers';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { mapForeignTransferDays } from '../shared/bankDays';

const mapDays = (days: readonly ForeignTransferDay[]) => mapForeignTransferDays(days);

/** Asks for nothing at banks that send no money abroad. */
export const useFetchAndMapForeignTransferDays = (payload?: ListForeignTransferDaysPayload) =>
  useForeignTransferDays(payload, {
    enabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_ABROAD),
    select: mapDays,
  });
