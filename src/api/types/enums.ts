/**
 * Fixed vocabularies of the back end's records. Records keep the text that was sent, so a value
 * that no constant names can arrive in any of these fields.
 */

// Accounts and account holders

export const AccountHolderType = {
  PRIVATE: 'private',
  BUSINESS: 'business',
  TINK: 'tink',
} as const;
export type AccountHolderType = (typeof AccountHolderType)[keyof typeof AccountHolderType];

export const ProductType = {
  DPAR: 'dpar',
  CISP: 'cisp',
  KKPD: 'kkpd',
  LOAN: 'loan',
  KS_KONTO: 'KS-KONTO',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

// Payment agreements

export const PaymentAgreementType = {
  BS_AGREEMENT: 'BsAgreement',
  AVTALE_GIRO: 'AvtaleGiro',
  AUTO_GIRO: 'AutoGiro',
  RECURRING_TRANSFER: 'RecurringTransfer',
  REPEATING_PENSION: 'RepeatingPension',
  REPEATING_LOAN: 'RepeatingLoan',
  UNKNOWN: 'Unknown',
} as const;
export type PaymentAgreementType = (typeof PaymentAgreementType)[keyof typeof PaymentAgreementType];

export const PaymentAgreementStatus = {
  ACTIVE: 'ACTIVE',
  AGREEMENT_CREATE_IN_PROGRESS: 'AGREEMENT_CREATE_IN_PROGRESS',
  AGREEMENT_CREATE_DENIED: 'AGREEMENT_CREATE_DENIED',
  DEBIT_ACCOUNT_CHANGE_IN_PROGRESS: 'DEBIT_ACCOUNT_CHANGE_IN_PROGRESS',
  DEBIT_ACCOUNT_CHANGE_ACCEPTED: 'DEBIT_ACCOUNT_CHANGE_ACCEPTED',
  DEBIT_ACCOUNT_CHANGE_DENIED: 'DEBIT_ACCOUNT_CHANGE_DENIED',
  AGREEMENT_DELETE_IN_PROGRESS: 'AGREEMENT_DELETE_IN_PROGRESS',
  AGREEMENT_DELETE_ACCEPTED: 'AGREEMENT_DELETE_ACCEPTED',
  AGREEMENT_DELETE_DENIED: 'AGREEMENT_DELETE_DENIED',
  PAYMENT_REFUSE_IN_PROGRESS: 'PAYMENT_REFUSE_IN_PROGRESS',
  PAYMENT_REFUSE_ACCEPTED: 'PAYMENT_REFUSE_ACCEPTED',
  PAYMENT_REFUSE_DENIED: 'PAYMENT_REFUSE_DENIED',
  WAITING_FOR_1ST_SIGNING: 'WAITING_FOR_1ST_SIGNING',
} as const;
export type PaymentAgreementStatus =
  (typeof PaymentAgreementStatus)[keyof typeof PaymentAgreementStatus];

export const PaymentAgreementAvtaleGiroStatus = {
  UNKNOWN: 'UNKNOWN',
  ACTIVE: 'ACTIVE',
  DELETED: 'DELETED',
  BLOCKED: 'BLOCKED',
  NOT_YET_ACTIVE: 'NOT_YET_ACTIVE',
  LOCKED_FOR_MOVE: 'LOCKED_FOR_MOVE',
} as const;
export type PaymentAgreementAvtaleGiroStatus =
  (typeof PaymentAgreementAvtaleGiroStatus)[keyof typeof PaymentAgreementAvtaleGiroStatus];

export const PaymentAgreementAutoGiroStatus = {
  UNKNOWN: 'UNKNOWN',
  APPROVED: 'APPROVED',
  APPROVED_UNDER_INQUIRY: 'APPROVED_UNDER_INQUIRY',
  UNDER_INQUIRY: 'UNDER_INQUIRY',
  PRELIMINARY: 'PRELIMINARY',
  EXPIRED: 'EXPIRED',
  CANCELLED: 'CANCELLED',
  REJECTED: 'REJECTED',
} as const;
export type PaymentAgreementAutoGiroStatus =
  (typeof PaymentAgreementAutoGiroStatus)[keyof typeof PaymentAgreementAutoGiroStatus];

export const PaymentAgreementRecurringTransferStatus = {
  ACTIVE: 'ACTIVE',
} as const;
export type PaymentAgreementRecurringTransferStatus =
  (typeof PaymentAgreementRecurringTransferStatus)[keyof typeof PaymentAgreementRecurringTransferStatus];

export const PaymentAgreementRepeatingPensionStatus = {
  ACTIVE: 'ACTIVE',
} as const;
export type PaymentAgreementRepeatingPensionStatus =
  (typeof PaymentAgreementRepeatingPensionStatus)[keyof typeof PaymentAgreementRepeatingPensionStatus];

export const PaymentAgreementRepeatingLoanStatus = {
  ACTIVE: 'ACTIVE',
} as const;
export type PaymentAgreementRepeatingLoanStatus =
  (typeof PaymentAgreementRepeatingLoanStatus)[keyof typeof PaymentAgreementRepeatingLoanStatus];

export const PaymentAgreementPermission = {
  VIEW: 'View',
  DELETE: 'Delete',
  EDIT: 'Edit',
  APPROVE: 'Approve',
} as const;
export type PaymentAgreementPermission =
  (typeof PaymentAgreementPermission)[keyof typeof PaymentAgreementPermission];

export const RecurringTransferFrequency = {
  EVERY_DAY: 'EveryDay',
  EVERY_WEEK: 'EveryWeek',
  EVERY_14TH_DAY: 'Every14thDay',
  EVERY_MONTH: 'EveryMonth',
  START_OF_THE_MONTH: 'StartOfTheMonth',
  END_OF_THE_MONTH: 'EndOfTheMonth',
  EVERY_2_MONTHS: 'Every2Months',
  EVERY_3_MONTHS: 'Every3Months',
  EVERY_4_MONTHS: 'Every4Months',
  EVERY_6_MONTHS: 'Every6Months',
  EVERY_YEAR: 'EveryYear',
} as const;
export type RecurringTransferFrequency =
  (typeof RecurringTransferFrequency)[keyof typeof RecurringTransferFrequency];

// Outbox and action-centre items

export const PaymentItemSource = {
  OUTBOX: 'Outbox',
  EFAKTURA: 'E-faktura',
  SCAN_PAY: 'ScanAndPay',
  REJECTED_PAYMENT: 'RejectedPayment',
  PAYMENTS_FILE: 'PaymentsFile',
  PAYMENT_AGREEMENT: 'PaymentAgreement',
  EFAKTURASWEDEN: 'E-faktura-se',
  REQUEST_FOR_TRANSFER: 'RequestForTransfer',
} as const;
export type PaymentItemSource = (typeof PaymentItemSource)[keyof typeof PaymentItemSource];

export const PaymentItemDetailsType = {
  MONEY_TRANSFER: 'MoneyTransfer',
  GIRO_PAYMENT: 'GiroPayment',
  FOREIGN_TRANSFER: 'ForeignTransfer',
} as const;
export type PaymentItemDetailsType =
  (typeof PaymentItemDetailsType)[keyof typeof PaymentItemDetailsType];

export const RequestForTransferType = {
  PAY_FROM_ABROAD: 'PayFromAbroad',
  TAKE_HOME_FROM_ABROAD: 'TakeHomeFromAbroad',
} as const;
export type RequestForTransferType =
  (typeof RequestForTransferType)[keyof typeof RequestForTransferType];

export const ReasonCode = {
  AC01: 'AC01',
  AC02: 'AC02',
  AC03: 'AC03',
  AC04: 'AC04',
  AC05: 'AC05',
  AC06: 'AC06',
  AC07: 'AC07',
  AC08: 'AC08',
  AC09: 'AC09',
  AC10: 'AC10',
  AC11: 'AC11',
  AC12: 'AC12',
  AC13: 'AC13',
  AC14: 'AC14',
  AG01: 'AG01',
  AG02: 'AG02',
  AG03: 'AG03',
  AG04: 'AG04',
  AG05: 'AG05',
  AG06: 'AG06',
  AG07: 'AG07',
  AG08: 'AG08',
  AGNT: 'AGNT',
  AM01: 'AM01',
  AM02: 'AM02',
  AM03: 'AM03',
  AM04: 'AM04',
  AM05: 'AM05',
  AM06: 'AM06',
  AM07: 'AM07',
  AM09: 'AM09',
  AM10: 'AM10',
  AM11: 'AM11',
  AM12: 'AM12',
  AM13: 'AM13',
  AM14: 'AM14',
  AM15: 'AM15',
  AM16: 'AM16',
  AM17: 'AM17',
  AM18: 'AM18',
  AM19: 'AM19',
  AM20: 'AM20',
  AM21: 'AM21',
  BE01: 'BE01',
  BE04: 'BE04',
  BE05: 'BE05',
  BE06: 'BE06',
  BE07: 'BE07',
  BE08: 'BE08',
  BE09: 'BE09',
  BE10: 'BE10',
  BE11: 'BE11',
  BE12: 'BE12',
  BE13: 'BE13',
  BE14: 'BE14',
  BE15: 'BE15',
  BE16: 'BE16',
  BE17: 'BE17',
  BE18: 'BE18',
  BE19: 'BE19',
  BE20: 'BE20',
  BE21: 'BE21',
  BE22: 'BE22',
  CH03: 'CH03',
  CH04: 'CH04',
  CH07: 'CH07',
  CH09: 'CH09',
  CH10: 'CH10',
  CH11: 'CH11',
  CH12: 'CH12',
  CH13: 'CH13',
  CH14: 'CH14',
  CH15: 'CH15',
  CH16: 'CH16',
  CH17: 'CH17',
  CH19: 'CH19',
  CH20: 'CH20',
  CH21: 'CH21',
  CH22: 'CH22',
  CNOR: 'CNOR',
  CURR: 'CURR',
  CUST: 'CUST',
  DNOR: 'DNOR',
  DS01: 'DS01',
  DS02: 'DS02',
  DS03: 'DS03',
  DS04: 'DS04',
  DS05: 'DS05',
  DS06: 'DS06',
  DS07: 'DS07',
  DS08: 'DS08',
  DS09: 'DS09',
  DS0A: 'DS0A',
  DS0B: 'DS0B',
  DS0C: 'DS0C',
  DS0D: 'DS0D',
  DS0E: 'DS0E',
  DS0F: 'DS0F',
  DS0G: 'DS0G',
  DS0H: 'DS0H',
  DS0K: 'DS0K',
  DS10: 'DS10',
  DS11: 'DS11',
  DS12: 'DS12',
  DS13: 'DS13',
  DS14: 'DS14',
  DS15: 'DS15',
  DS16: 'DS16',
  DS17: 'DS17',
  DS18: 'DS18',
  DS20: 'DS20',
  DS21: 'DS21',
  DS22: 'DS22',
  DS23: 'DS23',
  DS24: 'DS24',
  DS25: 'DS25',
  DS26: 'DS26',
  DS27: 'DS27',
  DT01: 'DT01',
  DT02: 'DT02',
  DT03: 'DT03',
  DT04: 'DT04',
  DT05: 'DT05',
  DT06: 'DT06',
  DU01: 'DU01',
  DU02: 'DU02',
  DU03: 'DU03',
  DU04: 'DU04',
  DU05: 'DU05',
  DUPL: 'DUPL',
  ED01: 'ED01',
  ED03: 'ED03',
  ED05: 'ED05',
  FF01: 'FF01',
  FF02: 'FF02',
  FF03: 'FF03',
  FF04: 'FF04',
  FF05: 'FF05',
  FF06: 'FF06',
  FF07: 'FF07',
  FF08: 'FF08',
  FF09: 'FF09',
  FF10: 'FF10',
  ID01: 'ID01',
  MD01: 'MD01',
  MD02: 'MD02',
  MD05: 'MD05',
  MD06: 'MD06',
  MD07: 'MD07',
  MS02: 'MS02',
  MS03: 'MS03',
  NARR: 'NARR',
  RC01: 'RC01',
  RC02: 'RC02',
  RC03: 'RC03',
  RC04: 'RC04',
  RC05: 'RC05',
  RC06: 'RC06',
  RC07: 'RC07',
  RC08: 'RC08',
  RC09: 'RC09',
  RC10: 'RC10',
  RC11: 'RC11',
  RC12: 'RC12',
  RF01: 'RF01',
  RR01: 'RR01',
  RR02: 'RR02',
  RR03: 'RR03',
  RR04: 'RR04',
  RR05: 'RR05',
  RR06: 'RR06',
  RR07: 'RR07',
  RR08: 'RR08',
  RR09: 'RR09',
  RR10: 'RR10',
  RR11: 'RR11',
  RR12: 'RR12',
  SL01: 'SL01',
  SL02: 'SL02',
  TA01: 'TA01',
  TD01: 'TD01',
  TD02: 'TD02',
  TD03: 'TD03',
  TM01: 'TM01',
  TS01: 'TS01',
  TS04: 'TS04',
} as const;
export type ReasonCode = (typeof ReasonCode)[keyof typeof ReasonCode];

// Giro

export const GiroTypeDK = {
  type01: '01',
  type04: '04',
  type15: '15',
  type71: '71',
  type73: '73',
  type75: '75',
} as const;
export type GiroTypeDK = (typeof GiroTypeDK)[keyof typeof GiroTypeDK];

export const GiroSystemTypeSE = {
  BANKGIRO: 'BANKGIRO',
  PLUSGIRO: 'PLUSGIRO',
} as const;
export type GiroSystemTypeSE = (typeof GiroSystemTypeSE)[keyof typeof GiroSystemTypeSE];

// Future payments

export const FuturePaymentDetailsType = {
  UNKNOWN: 'UNKNOWN ',
  SCHEDULED_PAYMENT: 'SCHEDULED_PAYMENT',
  RESERVATION: 'RESERVATION',
  REGULAR_PAYMENT: 'REGULAR_PAYMENT',
  BS_AGREEMENT: 'BS_AGREEMENT',
  AUTO_GIRO: 'AUTO_GIRO',
  REPEATING_PENSION: 'REPEATING_PENSION',
} as const;
export type FuturePaymentDetailsType =
  (typeof FuturePaymentDetailsType)[keyof typeof FuturePaymentDetailsType];

export const FutureScheduledPaymentDetailsType = {
  UNKNOWN: 'Unknown',
  MONEY_TRANSFER: 'MoneyTransfer',
  GIRO_PAYMENT: 'GiroPayment',
  FOREIGN_TRANSFER: 'ForeignTransfer',
  SCHEDULED_PAYMENT: 'ScheduledPayment',
  PRE_NOTIFICATION: 'PreNotification',
  AVTALE_GIRO: 'AvtaleGiro',
  COMBINED_POSTING: 'CombinedPosting',
} as const;
export type FutureScheduledPaymentDetailsType =
  (typeof FutureScheduledPaymentDetailsType)[keyof typeof FutureScheduledPaymentDetailsType];

export const SigningOperationReceiptItemType = {
  UNKNOWN: 'Unknown',
  GIRO: 'giro',
  PAYMENTFILE: 'paymentfile',
  BS: 'bs',
  RECURRINGTRANSFER: 'recurringtransfer',
  MONEYTRANSFER: 'moneytransfer',
  AUTOGIRO: 'autogiro',
  AVTALEGIRO: 'avtalegiro',
  CARD: 'card',
  FUTUREPAYMENT: 'futurepayment',
  ACCOUNT: 'account',
  TERMS: 'terms',
  INSTANT: 'instant',
  MARKET: 'market',
  ORDER: 'order',
  LIMITORDER: 'limitorder',
  MESSAGESUBSCRIPTION: 'messagesubscription',
  FEEACCOUNT: 'feeaccount',
  AGREEMENTSUBSCRIPTION: 'agreementsubscription',
  FOREIGN_TRANSFER: 'foreigntransfer',
  TAKE_HOME_FROM_ACCOUNT_ABOARD: 'takehomefromaccountabroad',
  PAY_FROM_ACCOUNT_BROAD: 'payfromaccountabroad',
} as const;
export type SigningOperationReceiptItemType =
  (typeof SigningOperationReceiptItemType)[keyof typeof SigningOperationReceiptItemType];

export const SigningOperationActionType = {
  CREATE: 'CREATE',
  UPDATE: 'UPDATE',
  DELETE: 'DELETE',
} as const;
export type SigningOperationActionType =
  (typeof SigningOperationActionType)[keyof typeof SigningOperationActionType];

export const SigningOperationError = {
  UNKNOWN_ERROR: 'UNKNOWN_ERROR',
  INCORRECT_OPERATION_STATUS: 'INCORRECT_OPERATION_STATUS',
  NOT_FOUND: 'NOT_FOUND',
  INVALID_APPROVING_AGREEMENT: 'INVALID_APPROVING_AGREEMENT',
  ACCESS_FORBIDDEN: 'ACCESS_FORBIDDEN',
  MISSING_AGREEMENT_INFORMATION: 'MISSING_AGREEMENT_INFORMATION',
  SYSTEM_ERROR: 'SYSTEM_ERROR',
} as const;
export type SigningOperationError =
  (typeof SigningOperationError)[keyof typeof SigningOperationError];

export const SigningStatus = {
  WAITING_FOR_SIGNING_READY: 'WAITING_FOR_SIGNING_READY',
  READY_FOR_SIGNING: 'READY_FOR_SIGNING',
  SIGNING_COMPLETED: 'SIGNING_COMPLETED',
  SIGNING_CANCELLED: 'SIGNING_CANCELLED',
  SIGNING_ERROR: 'SIGNING_ERROR',
  ORDER_COMPLETED: 'ORDER_COMPLETED',
} as const;
export type SigningStatus = (typeof SigningStatus)[keyof typeof SigningStatus];

// Documents

export const SignedDocumentType = {
  E_ARCHIVE: 'EArchive',
  QUILL_MARK: 'QuillMark',
  UNKNOWN: 'Unknown',
  E_INVOICE: 'EInvoice',
  BS_DOCUMENT: 'BSDocument',
  E_INVOICE_WITH_AUTOGIRO: 'EInvoiceWithAutogiro',
} as const;
export type SignedDocumentType = (typeof SignedDocumentType)[keyof typeof SignedDocumentType];

export const DocumentStatus = {
  READ: 'Read',
  UNREAD: 'Unread',
  UNKNOWN: 'Unknown',
  SIGNED: 'Signed',
  PAID: 'Paid',
  DELETED: 'Deleted',
  RECEIVED: 'Received',
} as const;
export type DocumentStatus = (typeof DocumentStatus)[keyof typeof DocumentStatus];

export const SignedDocumentFormat = {
  BASE_64: 'BASE64',
  POST_URL: 'POST_URL',
  GET_URL: 'GET_URL',
} as const;
export type SignedDocumentFormat = (typeof SignedDocumentFormat)[keyof typeof SignedDocumentFormat];

export const MimeTypes = {
  pdf: 'pdf',
  csv: 'csv',
  txt: 'txt',
  xml: 'xml',
  excel: 'excel',
} as const;
export type MimeTypes = (typeof MimeTypes)[keyof typeof MimeTypes];

// Transactions

export const ExpressPaymentStatus = {
  NONE: 'None',
  AWAITING: 'Awaiting',
  REJECTED: 'Rejected',
  COMPLETED: 'Completed',
  MANUAL: 'Manual',
} as const;
export type ExpressPaymentStatus = (typeof ExpressPaymentStatus)[keyof typeof ExpressPaymentStatus];

// Account opening

export const CreateAccountProcessStatus = {
  UNDEFINED: 'UNDEFINED',
  CREATED: 'CREATED',
  READY: 'READY',
  ACTIVE: 'ACTIVE',
  COMPLETED: 'COMPLETED',
  CANCELLED: 'CANCELLED',
  PAUSED: 'PAUSED',
  WAITING_USER: 'WAITING_USER',
  WAITING_SUBPROCESS: 'WAITING_SUBPROCESS',
} as const;
export type CreateAccountProcessStatus =
  (typeof CreateAccountProcessStatus)[keyof typeof CreateAccountProcessStatus];

// Loans

export const LoanType = {
  UNKNOWN: 'Unknown',
  FIXED_LOAN: 'FIXED_LOAN',
  VARIABLE_LOAN: 'VARIABLE_LOAN',
  MIXED_LOAN: 'MIXED_LOAN',
  SERIAL_LOAN: 'SERIAL_LOAN',
} as const;
export type LoanType = (typeof LoanType)[keyof typeof LoanType];

export const LoanFrequency = {
  UNKNOWN: 'Unknown',
  EVERYDAY: 'EveryDay',
  EVERY_WEEK: 'EveryWeek',
  EVERY_14TH_DAY: 'Every14thDay',
  EVERY_MONTH: 'EveryMonth',
  START_OF_THE_MONTH: 'StartOfTheMonth',
  END_OF_THE_MONTH: 'EndOfTheMonth',
  EVERY_2_MONTHS: 'Every2Months',
  EVERY_3_MONTHS: 'Every3Months',
  EVERY_4_MONTHS: 'Every4Months',
  EVERY_6_MONTHS: 'Every6Months',
  EVERY_YEAR: 'EveryYear',
  END_OF_THE_3RD_MONTH: 'EndOfThe3rdMonth',
  END_OF_THE_6TH_MONTH: 'EndOfThe6thMonth',
  END_OF_THE_12TH_MONTH: 'EndOfThe12thMonth',
  MD_TO_THE_END: 'MdToTheEnd',
  MONTH_TO_THE_END_OF_QUARTER: 'MonthToTheEndOfQuarter',
  MONTH_TO_THE_END: 'MonthToTheEnd',
  MONTH_TO_THE_END_OF_YEAR: 'MonthToTheEndOfYear',
  MONTH_TO_THE_END_OF_1ST_QUARTER: 'MonthToTheEndOf1stQuarter',
  MONTHS_TO_THE_END_OF_MONTH: 'MonthsToTheEndOfMonth',
  TO_THE_END_OF_MONTH: 'ToTheEndOfMonth',
} as const;
export type LoanFrequency = (typeof LoanFrequency)[keyof typeof LoanFrequency];

// General meetings of shareholders

export const SRD2MeetingType = {
  GMET: 'GMET',
  XMET: 'XMET',
  MIXD: 'MIXD',
  SPCL: 'SPCL',
  BMET: 'BMET',
  CMET: 'CMET',
} as const;
export type SRD2MeetingType = (typeof SRD2MeetingType)[keyof typeof SRD2MeetingType];

export const SRD2VotingStatus = {
  DV: 'DV',
  VW: 'VW',
  VT: 'VT',
  VC: 'VC',
  NA: 'NA',
} as const;
export type SRD2VotingStatus = (typeof SRD2VotingStatus)[keyof typeof SRD2VotingStatus];

// Ongoing due diligence

export const OngoingDueDiligenceType = {
  FATCACRS: 'FATCACRS',
  TIN: 'TIN',
  LIAKAML: 'LIAKAML',
} as const;
export type OngoingDueDiligenceType =
  (typeof OngoingDueDiligenceType)[keyof typeof OngoingDueDiligenceType];
