export const TermCustomerType = {
  BUSINESS: 'BUSINESS',
  PRIVATE: 'PRIVATE',
  SHARED: 'SHARED',
} as const;
export type TermCustomerType = (typeof TermCustomerType)[keyof typeof TermCustomerType];

export const TermStatus = {
  UNSIGNED: 'UNSIGNED',
  SIGNED: 'SIGNED',
  NEW: 'NEW',
  ACCEPTED: 'ACCEPTED',
  DECLINED: 'DECLINED',
} as const;
export type TermStatus = (typeof TermStatus)[keyof typeof TermStatus];

export const TermScope = {
  TARN: 'TARN',
  WRENLY: 'WRENLY',
  RAVOVUR: 'RAVOVUR',
  BANKIDSE: 'BANKIDSE',
  BXIDSE: 'BXIDSE',
  PSK: 'PSK',
} as const;
export type TermScope = (typeof TermScope)[keyof typeof TermScope];

export interface Term {
  readonly termCombinedKey: string;
  readonly termHeader: string;
  /** HTML. */
  readonly termBody: string;
  readonly termCategory: string;
  readonly termAcceptButtonText: string;
  readonly customerType: TermCustomerType;
  readonly requireSigning: boolean;
  readonly status: TermStatus;
  readonly isMandatory: boolean;
  readonly scopes: readonly TermScope[];
}

export interface ListTermsPayload {
  /** Absent asks for the terms of every scope. */
  readonly scope?: TermScope;
  readonly status?: TermStatus;
}

export interface ListTermsResponse {
  readonly terms?: readonly Term[];
}

export interface GetTermsToAcceptPayload {
  readonly scope: TermScope;
}

export interface GiveConsentPayload {
  readonly termCombinedKeys: readonly string[];
}

export interface DeclineConsentPayload {
  readonly termCombinedKey: string;
}

export const AssentLetterType = {
  PAYMENT_STATUS: 'PaymentStatus',
  BILL: 'Bill',
  ACCOMMODATION: 'Accommodation',
  CHILDREN_AND_ADOLESCENTS: 'ChildrenAndAdolescents',
  CHECKBOOK_AND_DEBIT_CARD: 'CheckbookAndDebitCard',
  DAILY_ECONOMY: 'DailyEconomy',
  BUSINESS_GENERAL: 'BusinessGeneral',
  BUSINESS_AGRICULTURE: 'BusinessAgriculture',
  BUSINESS_LEASING: 'BusinessLeasing',
  HOLIDAY: 'Holiday',
  INSURANCE: 'Insurance',
  INSURANCE_REFERRAL: 'InsuranceReferral',
  INSURANCE_REFERRAL_EXTERNAL: 'InsuranceReferralExternal',
  HOME_BANKING: 'HomeBanking',
  LENDING_AND_BORROWING: 'LendingAndBorrowing',
  INVESTMENT: 'Investment',
  VERIFICATION_OF_EMPLOYMENT_RELATIONSHIPS: 'VerificationOfEmploymentRelationships',
  MEMBERSHIP_VERIFICATION: 'MembershipVerification',
  CREDIT_AND_DEBIT_CARDS: 'CreditAndDebitCards',
  LOANS_AND_CREDIT: 'LoansAndCredit',
  NET_BANK_AND_E_BOX: 'RevUrozAndEBox',
  CUSTOMER_RELATIONSHIP_INFORMATION: 'CustomerRelationshipInformation',
  SAVINGS: 'Savings',
  PAPER_FREE_CUSTOMER_RELATIONSHIP: 'PaperFreeCustomerRelationship',
  PENSION: 'Pension',
  USUAL_CUSTOMER_INFORMATION: 'UsualCustomerInformation',
  EXTENDED_CUSTOMER_INFORMATION_AND_TRANSACTION_DATA:
    'ExtendedCustomerInformationAndTransactionData',
} as const;
export type AssentLetterType = (typeof AssentLetterType)[keyof typeof AssentLetterType];

export const AssentLetterPurpose = {
  BONUS_PROGRAM_MANAGEMENT: 'BonusProgramManagement',
  ELIGIBILITY_FOR_CERTAIN_BENEFITS: 'EligibilityForCertainBenefits',
  ELIGIBILITY_FOR_CERTAIN_BENEFITS2: 'EligibilityForCertainBenefits2',
  E_SAMTYKKE: 'ESamtykke',
  ELECTRONIC_MAIL_AND_CONTRACT_DOCUMENTS: 'ElectronicMailAndContractDocuments',
  APPROVAL_OF_RULES: 'ApprovalOfRules',
  CONTACT_BY_EMAIL: 'ContactByEmail',
  CONTACT_BY_SMS: 'ContactBySms',
  COMMENTS_IN_WRITING_BY_TELEPHONE_OR_EMAIL: 'CommentsInWritingByTelephoneOrEmail',
  CORRESPONDENCE_IN_WRITING_BY_TELEPHONE_OR_EMAIL: 'CorrespondenceInWritingByTelephoneOrEmail',
  CHECK_IN_AND_ATM_CARD_MISUSE: 'CheckInAndAtmCardMisuse',
  MARKETING: 'Marketing',
  MARKETING_AND_ADVICE: 'MarketingAndAdvice',
  ADVICE: 'Advice',
  SALE_ADVICE_AND_POSSIBLE_CONCLUSION_OF_CONTRACTS: 'SaleAdviceAndPossibleConclusionOfContracts',
  EXCHANGE_OF_DATA: 'ExchangeOfData',
  WRITTEN_REQUEST: 'WrittenRequest',
  TELEPHONE_REQUEST: 'TelephoneRequest',
} as const;
export type AssentLetterPurpose = (typeof AssentLetterPurpose)[keyof typeof AssentLetterPurpose];

export interface AssentLetter {
  readonly key: string;
  readonly text: string;
  readonly organisationName: string;
  readonly printable: boolean;
  readonly typeDescription: string;
  readonly accepted: boolean;
  readonly type?: AssentLetterType;
  readonly purpose?: AssentLetterPurpose;
}

/** An assent letter in the shape of a term, so that one list can hold both. */
export interface AssentLetterTerm
  extends Pick<
    Term,
    'termHeader' | 'termBody' | 'termCategory' | 'termAcceptButtonText' | 'status' | 'isMandatory'
  > {
  readonly key: string;
}

export interface AssentLetterPayload {
  readonly key: string;
}
