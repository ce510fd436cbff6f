export const DynamicYieldEngagementEventType = {
  GENERIC_ENGAGEMENT_EVENT: 'GenericEngagementEvent',
  GENERIC_EVENT: 'GenericEvent',
} as const;
export type DynamicYieldEngagementEventType =
  (typeof DynamicYieldEngagementEventType)[keyof typeof DynamicYieldEngagementEventType];

/** Comes with personalised content; sent back when the customer opens that content. */
export type PersonalisationEngagement = {
  eventType: DynamicYieldEngagementEventType;
  decisionId: string;
  variationIds: (string | number)[];
};
