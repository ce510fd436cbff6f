import type { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';

export const SitecoreFeatureFlagStatus = {
  ENABLED: 'enabled',
  DISABLED: 'disabled',
  CONDITIONAL: 'conditional',
} as const;
export type SitecoreFeatureFlagStatus =
  (typeof SitecoreFeatureFlagStatus)[keyof typeof SitecoreFeatureFlagStatus];

export const SitecoreFeatureFlagConditionKey = {
  SEGMENT: 'Segment',
  ROLE: 'Role',
  OS: 'OS',
  TERMS_CONSENT: 'TermsConsent',
} as const;
export type SitecoreFeatureFlagConditionKey =
  (typeof SitecoreFeatureFlagConditionKey)[keyof typeof SitecoreFeatureFlagConditionKey];

export const SitecoreFeatureFlagConditionType = {
  ENABLED: 'enabledCondition',
  UNAVAILABLE: 'unavailableCondition',
} as const;
export type SitecoreFeatureFlagConditionType =
  (typeof SitecoreFeatureFlagConditionType)[keyof typeof SitecoreFeatureFlagConditionType];

export const SitecoreFeatureFlagConditionalOperator = {
  EQUAL: 'equal',
  NOT_EQUAL: 'notequal',
  CONTAINS: 'contains',
} as const;
export type SitecoreFeatureFlagConditionalOperator =
  (typeof SitecoreFeatureFlagConditionalOperator)[keyof typeof SitecoreFeatureFlagConditionalOperator];

export type SitecoreFeatureCondition = {
  key: SitecoreFeatureFlagConditionKey;
  value: string;
  conditionType: SitecoreFeatureFlagConditionType;
  operator: SitecoreFeatureFlagConditionalOperator;
};

export type SitecoreFeature = {
  name: SitecoreFeatureFlagName;
  status: SitecoreFeatureFlagStatus;
  /** Present when the status is conditional. */
  conditions?: SitecoreFeatureCondition[];
};
