import type { BankAccountNumber } from './accounts';
import type { DateTimeString } from './dates';

export interface MobileNumber {
  readonly number: string;
  readonly countryCode?: string;
  /** Calling code as digits, without a plus sign. */
  readonly countryPrefix?: string;
}

export interface PostalAddress {
  readonly addressLines: readonly string[];
  readonly countryCode: string;
}

export interface UserInformation {
  readonly publicIdentifier: string;
  readonly anonymisedId: string;
  readonly customerNumber?: string;
  readonly customerUniqueKey: string;
  readonly fullName: string;
  readonly email?: string;
  readonly mobileNumber?: MobileNumber;
  readonly privateAddress?: PostalAddress;
  /** The bank wants the customer to confirm the contact data. */
  readonly askUserToConfirm: boolean;
}

export interface UpdateUserInformationPayload {
  readonly email?: string;
  readonly mobileNumber?: { readonly countryPrefix: string; readonly number: string };
}

export const Role = {
  MINOR: 'MINOR',
  ADVISOR: 'ADVISOR',
  COREBANK_CUSTOMER: 'COREBANK_CUSTOMER',
  PAYMENTS_FILE: 'PAYMENTS_FILE',
  RECEIVERS: 'RECEIVERS',
  USER_ADMINISTRATION: 'USER_ADMINISTRATION',
  INVESTMENT_UNIVERSE: 'INVESTMENT_UNIVERSE',
  INVESTMENT_UNIVERSE_REAL_TIME_PRICES: 'INVESTMENT_UNIVERSE_REAL_TIME_PRICES',
  INVESTMENT_UNIVERSE_REPORTS: 'INVESTMENT_UNIVERSE_REPORTS',
  INVESTMENT_SAXO: 'INVESTMENT_SAXO',
  INVESTMENT_UNIVERSE_FUNDS: 'INVESTMENT_UNIVERSE_FUNDS',
  INVESTMENT_UNIVERSE_DEPOSIT_WITHDRAWAL: 'INVESTMENT_UNIVERSE_DEPOSIT_WITHDRAWAL',
  INVESTMENT_UNIVERSE_STOCKS: 'INVESTMENT_UNIVERSE_STOCKS',
  ZODARIVOREV_LOANS_ACCESS: 'ZODARIVOREV_LOANS_ACCESS',
  SBAB_MORTGAGE_LOANS_ACCESS: 'SBAB_MORTGAGE_LOANS_ACCESS',
  ZUDEZ_MORTGAGE_LOANS_ACCESS: 'ZUDEZ_MORTGAGE_LOANS_ACCESS',
  FINOTIFICATIONS: 'FINOTIFICATIONS',
  EARCHIVE: 'EARCHIVE',
  SECURE_COMMUNICATION: 'SECURE_COMMUNICATION',
  PAYMENT_AGREEMENTS: 'PAYMENT_AGREEMENTS',
  PAYMENTS_GENERAL: 'PAYMENTS_GENERAL',
  NO_PAYMENTS_GENERAL: 'NO_PAYMENTS_GENERAL',
  FOREIGN_TRANSFERS: 'FOREIGN_TRANSFERS',
  CARDS: 'CARDS',
  LIST_ACCOUNTS: 'LIST_ACCOUNTS',
  NEMKONTO_CHANGE: 'NEMKONTO_CHANGE',
  EFAKTURA: 'EFAKTURA',
  SCAN_AND_PAY: 'SCAN_AND_PAY',
  AVOID_OVERDRAFT: 'AVOID_OVERDRAFT',
  PRODUCT_CREATE: 'PRODUCT_CREATE',
  BANKID_ADMIN: 'BANKID_ADMIN',
  BXID_ADMIN: 'BXID_ADMIN',
  BGCAUTOGIRO: 'BGCAUTOGIRO',
  LOGON_CODE: 'LOGON_CODE',
  LOGON_SMS: 'LOGON_SMS',
} as const;
export type Role = (typeof Role)[keyof typeof Role];

export interface GetRolesResponse {
  /** Role names; a newer back end may send others than `Role` holds. */
  readonly userRoles: readonly string[];
  readonly agreementRoles: readonly {
    readonly agreement: string;
    readonly roles: readonly string[];
  }[];
}

export interface GetUserActivityResponse {
  readonly loginTimestamp: DateTimeString;
}

export const UserAccessRoles = {
  APPROVER_1: 'APPROVER_1',
  APPROVER_2: 'APPROVER_2',
  ALONE: 'ALONE',
  CREATOR: 'CREATOR',
  UNKNOWN: 'UNKNOWN',
} as const;
export type UserAccessRoles = (typeof UserAccessRoles)[keyof typeof UserAccessRoles];

export const UserAccessPermissionGroupName = {
  UNKNOWN: 'Unknown',
  ACCOUNTS_CARDS_PAYMENTS: 'AccountsCardsPayments',
  AGREEMENTS: 'Agreements',
  COMMUNICATION: 'Communication',
  SERVICES: 'Services',
  INVESTMENTS: 'Investments',
  ADMINISTRATION: 'Administration',
  OTHER: 'Other',
} as const;
export type UserAccessPermissionGroupName =
  (typeof UserAccessPermissionGroupName)[keyof typeof UserAccessPermissionGroupName];

export const UserInCompanyStatus = {
  ACTIVE: 'ACTIVE',
  NOT_MIGRATED: 'NOT_MIGRATED',
} as const;
export type UserInCompanyStatus = (typeof UserInCompanyStatus)[keyof typeof UserInCompanyStatus];

export interface AccessPermissionFlag {
  readonly enabled: boolean;
  readonly value: boolean;
}

export interface UserBaseAccountAccess {
  readonly accountCombinedKey: string;
  readonly bankAccount: {
    readonly accountName: string;
    readonly bankAccountNumber: BankAccountNumber;
  };
  readonly permissions: {
    readonly creditAllowed: AccessPermissionFlag;
    readonly debitAllowed: AccessPermissionFlag;
    readonly requestAllowed: AccessPermissionFlag;
    readonly overdraftAllowed: AccessPermissionFlag;
  };
}

export interface UserAccountAccess extends UserBaseAccountAccess {
  readonly userRole: UserAccessRoles;
}

export interface UserAccessPermission {
  readonly id: number;
  readonly name: string;
  readonly isActive: boolean;
}

export interface UserAccessPermissionGroup {
  readonly groupName: UserAccessPermissionGroupName;
  readonly permissions: readonly UserAccessPermission[];
}

export interface ListUserAccessDetailsPayload {
  readonly agreement: string;
  readonly userId: string;
}

export interface ListUserAccessDetailsResponse {
  readonly accounts: readonly UserAccountAccess[];
  readonly otherAccounts: readonly UserBaseAccountAccess[];
  readonly permissionGroups: readonly UserAccessPermissionGroup[];
}

export interface UserInCompany {
  readonly cpr: string;
  readonly name: string;
  readonly status: UserInCompanyStatus;
  readonly userId: string;
  readonly email: string;
  readonly lastActivityDate: string;
  readonly phoneNumber: string;
}

export interface ListUserAdminUsersInCompanyPayload {
  readonly agreement: string;
}

export interface UserAdminCompany {
  readonly companyId: string;
  readonly companyPublicIdentifier: string;
  readonly companyName: string;
  readonly agreement: string;
}

export interface ListUserAdminCompaniesPayload {
  readonly agreements: readonly string[];
}
