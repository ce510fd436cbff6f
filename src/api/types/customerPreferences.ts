import type { DateString } from './dates';
import type { SegmentType } from './SegmentType';
import type { ResponseHeader } from './selfService';

export interface CustomerPreference {
  readonly id: string;
  readonly effectiveDate: DateString;
  readonly name: string;
  readonly value: string;
}

export interface ListCustomerPreferencesResponse {
  readonly listCustomerPreferencesResponse: {
    readonly responseHeader: ResponseHeader;
    readonly customerPreferencesList?: readonly CustomerPreference[];
  };
}

export interface CreateCustomerPreferencesPayload {
  readonly customerPreferences: { readonly name: string; readonly value: string };
}

export interface UpdateCustomerPreferencesPayload {
  readonly customerPreferences: { readonly id: string; readonly value: string };
}

export interface CustomerPaymentLimits {
  readonly currencyCode: string;
  readonly paymentLimit: number;
}

export interface GetCustomerPaymentLimitsResponse {
  readonly getCustomerPaymentLimitsResponse: CustomerPaymentLimits & {
    readonly responseHeader: ResponseHeader;
  };
}

export interface AgreementPreferences {
  /** Agreement combined keys. */
  readonly privateAgreements: readonly string[];
  readonly businessAgreements: readonly string[];
  readonly segmentType: SegmentType;
}
