import type { DateString } from './dates';

export const InsuranceFrequency = {
  EVERY_MONTH: 'EVERY_MONTH',
  EVERY_TWO_MONTHS: 'EVERY_TWO_MONTHS',
  EVERY_THREE_MONTHS: 'EVERY_THREE_MONTHS',
  EVERY_FOUR_MONTHS: 'EVERY_FOUR_MONTHS',
  EVERY_SIX_MONTHS: 'EVERY_SIX_MONTHS',
  EVERY_YEAR: 'EVERY_YEAR',
  ONCE: 'ONCE',
} as const;
export type InsuranceFrequency = (typeof InsuranceFrequency)[keyof typeof InsuranceFrequency];

export const InsuranceCategory = {
  BUILDINGS: 'Buildings',
  OPERATIONS: 'Operations',
  EMPLOYEES: 'Employees',
  VEHICLES: 'Vehicles',
  HOUSING: 'Housing',
  HEALTH: 'Health',
  FAMILY: 'Family',
  OTHER: 'Other',
} as const;
export type InsuranceCategory = (typeof InsuranceCategory)[keyof typeof InsuranceCategory];

export const InsuranceStatus = {
  ACTIVE: 'ACTIVE',
  PENDING: 'PENDING',
  OFFER: 'OFFER',
} as const;
export type InsuranceStatus = (typeof InsuranceStatus)[keyof typeof InsuranceStatus];

export const InsuranceType = {
  CAR: 'Car',
  CARAVAN: 'Caravan',
  HOME: 'Home',
  HOUSE: 'House',
  SHORT_TRAVEL: 'ShortTravel',
  TRAVEL: 'Travel',
  BUILDING: 'Building',
  ACCIDENT: 'Accident',
  DOG: 'Dog',
  HOLIDAY_HOUSE: 'HolidayHouse',
  OWNERSHIP_CHANGE: 'OwnershipChange',
  MC: 'MC',
  MOPED: 'Moped',
  TRAILER: 'Trailer',
  SPECIAL: 'Special',
  FORMER_AGRICULTURE: 'Former agriculture',
  COTTAGE: 'Cottage',
  ALLOTMENT_HUT: 'Allotment Hut',
  HEALTH: 'Health',
  HEALTH_CHILDREN: 'Health Children',
  EXTENDED_IMMEDIATE: 'Extended Immediate',
  ASSAULT: 'Assault',
  LONSIKRING: 'Lønsikring',
  SUNDHEDSFORSIKRING: 'Sundhedsforsikring',
} as const;
export type InsuranceType = (typeof InsuranceType)[keyof typeof InsuranceType];

export interface InsurancePrice {
  readonly value: number;
  readonly currencyCode: string;
}

export interface InsuranceSummary {
  readonly insuranceId: string;
  readonly insuranceNumber: string;
  readonly status: InsuranceStatus;
  readonly category: InsuranceCategory;
  readonly type: InsuranceType;
  readonly title: string;
  readonly description: string;
  readonly price?: InsurancePrice;
  readonly frequency: InsuranceFrequency;
  readonly startDate?: DateString;
  readonly endDate: DateString;
}

export interface InsuranceList {
  readonly insurances?: readonly InsuranceSummary[];
  readonly totalPrice?: InsurancePrice;
}

/** A limit or a deductible. */
export interface InsurableObjectProperty {
  readonly title: string;
  readonly amount?: number;
  /** "kr" marks an amount of money. */
  readonly unit?: string;
  readonly prefix?: string;
}

export interface InsuranceFact {
  readonly title: string;
  readonly subtitle: string;
}

export interface InsurableObject {
  readonly title: string;
  readonly subtitle?: string;
  readonly titles?: readonly InsuranceFact[];
  readonly limits?: readonly InsurableObjectProperty[];
  readonly deductibles?: readonly InsurableObjectProperty[];
}

export interface InsuranceSubCoverage {
  readonly title: string;
  readonly subtitle: string;
  readonly limits?: readonly InsurableObjectProperty[];
  readonly deductibles?: readonly InsurableObjectProperty[];
  readonly titles?: readonly InsuranceFact[];
}

export interface InsuranceCoverage extends InsuranceSubCoverage {
  readonly subCoverages?: readonly InsuranceSubCoverage[];
}

export interface InsuranceDetailsPayload {
  readonly insuranceId: string;
}

export interface InsuranceDetails {
  readonly insuranceId: string;
  readonly insuranceNumber: string;
  readonly status: InsuranceStatus;
  readonly category: InsuranceCategory;
  readonly type: InsuranceType;
  readonly title: string;
  readonly frequency: InsuranceFrequency;
  readonly currency: string;
  readonly customerNumber?: string;
  readonly price?: InsurancePrice;
  readonly endDate: DateString;
  readonly insuredObject?: InsurableObject;
  readonly coverages?: readonly InsuranceCoverage[];
  readonly nonCoverages?: readonly InsuranceCoverage[];
}
