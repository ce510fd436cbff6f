import { useAccountGroups } from '~/core/accountHolders/useAccounts';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { usePSD2Available } from '~/core/featureFlags/usePSD2Available';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { useShowPsd2Disclaimer } from '~/ui/scenes/aggregated-accounts/shared/useShowPsd2Disclaimer';
import { sharedCurrencyCode } from '~/ui/views/accounts/accountBalances';
import { createTarnItems, createTinkItems, joinItems } from './overviewItems';

/** What the overview lists; nothing until the customer's own accounts are there. */
export const useAccountOverview = () => {
  const isPsd2Available = usePSD2Available();
  const isInviting = useShowPsd2Disclaimer();
  const isDraggable = useSitecoreFeatureFlag(SitecoreFeatureFlagName.DRAG_AND_DROP_TRANSFER);
  const { data, tinkError } = useAccountGroups();
  if (!data) {
    return undefined;
  }
  const { tarnAccountsGroupList, tinkAccountsGroupList } = data;
  const tinkItems = createTinkItems(tinkAccountsGroupList, isInviting);
  return {
    draggableAccountItems: joinItems(
      createTarnItems(tarnAccountsGroupList, isDraggable),
      tinkItems,
      isPsd2Available,
    ),
    hasSharedCurrencyCode: sharedCurrencyCode([
      ...tarnAccountsGroupList.flatMap(({ accounts }) => accounts),
      ...tinkAccountsGroupList.flatMap(({ accounts }) => accounts),
    ]),
    hasTinkSection: isPsd2Available && (tinkItems.length > 0 || tinkError !== null),
    tinkError,
  };
};

export type AccountOverviewContent = NonNullable<ReturnType<typeof useAccountOverview>>;
