/** What of the customer's engagement elsewhere a screen shows. */
export const DataLoaderType = {
  CARD: 'cardDataLoader',
  LIFE_INSURANCE: 'lifeInsuranceDataLoader',
  LOAN: 'loadDataLoader',
  INSURANCE_POLICIE: 'insurancePolicieDataLoader',
  SECURITY: 'securityDataLoader',
  MORTGAGE: 'mortgageDataLoader',
} as const;
export type DataLoaderType = (typeof DataLoaderType)[keyof typeof DataLoaderType];

export type TotalEngagementDataPayload = { dataLoaderType: DataLoaderType; sceneTitle: string };
