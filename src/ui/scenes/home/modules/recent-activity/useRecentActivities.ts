/*
 * Works out which payment shortcuts to offer. Each shortcut is paired with its condition, and
 * those whose condition holds become the list. The caller also gets a flag that is up while the
 * receivers or scan and pay are being fetched.
 */
import { ReceiverType } from '~/api/types/receivers';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { useScanAndPayEnabled } from '~/ui/scenes/payments/shared/useScanAndPayEnabled';
import { useReceiversForSegment } from './useReceiversForSegment';

export const RecentActivityType = { QUICK_LINK: 'QuickLink' } as const;
export type RecentActivityType = (typeof RecentActivityType)[keyof typeof RecentActivityType];

export const QuickLinkType = { SCAN_PAY: 'ScanPay', SAVED_RECEIVERS: 'SavedReceivers' } as const;
export type QuickLinkType = (typeof QuickLinkType)[keyof typeof QuickLinkType];

export type RecentActivity = { type: RecentActivityType; quickLink: QuickLinkType };

/** The shortcuts that the customer can use. */
export const useRecentActivities = () => {
  // One page of up to 100 receivers is looked through, and a single manual one is enough.
  const receivers = useReceiversForSegment({
    receiverType: ReceiverType.ALL,
    page: 0,
    pageSize: 100,
  });
  const scanAndPay = useScanAndPayEnabled();
  const hasPayments = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS);
  // Where they couldn't be read there may be some, and their own screen reads them again.
  const hasSavedReceivers =
    receivers.data?.content.some(({ isManual }) => isManual) ?? receivers.isError;

  // The order here is the order on screen. An undefined condition counts as no: before the
  // receivers have been read there is no data and no error, so their shortcut is left out.
  const offers: [QuickLinkType, boolean | undefined][] = [
    [QuickLinkType.SCAN_PAY, scanAndPay.enabled],
    [QuickLinkType.SAVED_RECEIVERS, hasPayments && hasSavedReceivers],
  ];
  const recentActivities = offers.flatMap(([quickLink, isOffered]): RecentActivity[] =>
    isOffered ? [{ type: RecentActivityType.QUICK_LINK, quickLink }] : [],
  );
  return { recentActivities, isFetching: receivers.isFetching || scanAndPay.isFetching };
};
