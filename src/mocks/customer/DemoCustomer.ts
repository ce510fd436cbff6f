import type { CurrencyCode } from '~/api/types/CurrencyCode';
import type { MobileNumber } from '~/api/types/users';

/** What an account is for: its key, the same in every country. */
export const DemoAccount = {
  SALARY: 'salary',
  BILLS: 'bills',
  GROCERIES: 'groceries',
  SAVINGS: 'savings',
  HOLIDAY: 'holiday',
  CHILD: 'child',
  CREDIT: 'credit',
  LOAN: 'loan',
  PARTNER_SALARY: 'partner-salary',
  PARTNER_SAVINGS: 'partner-savings',
  COMPANY: 'company',
  COMPANY_TAX: 'company-tax',
  SECOND_COMPANY: 'second-company',
  SECOND_COMPANY_SAVINGS: 'second-company-savings',
} as const;
export type DemoAccount = (typeof DemoAccount)[keyof typeof DemoAccount];

/** Somebody whom the customer pays or is paid by. */
export type DemoContact = {
  readonly name: string;
  readonly addressLines: readonly [street: string, town: string];
  readonly clearingNumber: string;
  readonly accountNumber: string;
};

export type DemoShop = {
  readonly name: string;
  readonly city: string;
  /** As card schemes number trades. */
  readonly categoryCode: string;
  readonly lowest: number;
  readonly highest: number;
};

/** Who the demo's customer of one country is. What they have is kept in the files beside this one. */
export type DemoCustomer = {
  readonly currency: CurrencyCode;
  readonly fullName: string;
  readonly email: string;
  readonly mobileNumber: Required<MobileNumber>;
  readonly addressLines: readonly [street: string, town: string];
  readonly partnerName: string;
  readonly companyNames: readonly [first: string, second: string];
  readonly accountNames: Readonly<Record<DemoAccount, string>>;
  readonly contacts: {
    readonly employer: DemoContact;
    readonly partnerEmployer: DemoContact;
    readonly landlord: DemoContact;
    readonly friends: readonly [DemoContact, DemoContact, DemoContact];
    readonly clients: readonly [DemoContact, DemoContact];
  };
  /** The names of those that send the regular bills. */
  readonly creditors: {
    readonly electricity: string;
    readonly phone: string;
    readonly insurance: string;
    readonly gym: string;
    readonly union: string;
  };
  readonly shops: readonly DemoShop[];
  /** What the customer reads in their bookings. */
  readonly texts: {
    readonly salary: string;
    readonly rent: string;
    readonly toBills: string;
    readonly toGroceries: string;
    readonly toSavings: string;
    readonly toCredit: string;
    readonly pocketMoney: string;
    readonly dentist: string;
    readonly holidayHome: string;
    readonly wages: string;
    readonly hotel: string;
    readonly tax: string;
    readonly invoice: string;
    readonly collectedBills: string;
    readonly interest: string;
  };
};
