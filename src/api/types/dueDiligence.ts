import type { OngoingDueDiligenceType } from './enums';

export interface OngoingDueDiligenceIndicator {
  readonly indicator_type?: number;
  readonly indicator_country?: string;
}

export interface OngoingDueDiligenceStatus {
  readonly type: OngoingDueDiligenceType;
  /** How many more times the customer may postpone the questionnaire. */
  readonly remainingSkips: number;
  readonly indicators?: readonly OngoingDueDiligenceIndicator[];
}

export interface OngoingDueDiligenceStatusResponse {
  readonly pending: boolean;
  readonly statuses: readonly OngoingDueDiligenceStatus[];
}

export interface SkipOngoingDueDiligencePayload {
  readonly type: OngoingDueDiligenceType;
}
