/*
 * Defines the actions that ask for a marketing overlay to be shown or dismissed. The creators only
 * build actions, and a saga listens for the two constants and does the work.
 */
import { createAction } from '~/base/createAction';

export const MarketingOverlayType = {
  SITECORE_PROMOTION: 'SitecorePromotion',
  APPLE_PAY: 'ApplePay',
} as const;
export type MarketingOverlayType = (typeof MarketingOverlayType)[keyof typeof MarketingOverlayType];

const SHOW_REQUEST = 'marketingOverlaySaga/SHOW_REQUEST';
const DISMISS = 'marketingOverlaySaga/DISMISS';

export const MarketingOverlayActions = {
  SHOW_REQUEST,
  DISMISS,
  /** Shown only until the customer has dismissed the overlay of this id. */
  showRequest: (marketingOverlayType: MarketingOverlayType, marketingOverlayId: string) =>
    createAction(SHOW_REQUEST, { marketingOverlayType, marketingOverlayId }),
  // Takes the id that the overlay was shown with, since this is remembered as seen.
  dismiss: (id: string) => createAction(DISMISS, { id }),
} as const;
