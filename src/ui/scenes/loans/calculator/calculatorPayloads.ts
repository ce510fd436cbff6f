import type {
  CalculateMortgageLoanResponse,
  ExistingMortgageLoan,
  InfoMessageSection,
  LoanCalculationCategory,
  LoanRealProperties,
  MortgageLoan,
  NewMortgageLoan,
} from '~/api/types/mortgageLoans';
import type { TKQuestionID } from './TKQuestionID';

/** What the scenes of the calculator are opened with. */

export type CalculatorEntryPayload = {
  /** Of the loans on one property. */
  readonly mortgageLoanIdList: readonly string[];
};

export type LoanCalculationFormValues = {
  readonly loanCalculationCategory: LoanCalculationCategory;
  /** Ids of the loans to redeem, once they are known. */
  readonly selectedLoans?: readonly string[];
};

export type CalculatorQuestionPayload = {
  readonly questionID: TKQuestionID;
  readonly mortgageLoanList: readonly MortgageLoan[];
  readonly loanRealProperties: LoanRealProperties;
  readonly loanCalculationFormValues: LoanCalculationFormValues;
};

/** Of what a calculation is about; every scene hands it on. */
type CalculationSubject = {
  readonly loanCalculationCategory: LoanCalculationCategory;
  readonly loanRealProperties: LoanRealProperties;
};

export type CalculatorResultPayload = CalculationSubject & {
  readonly calculateMortgageLoanResponse: CalculateMortgageLoanResponse;
};

export type LoanPair = readonly [NewMortgageLoan, NewMortgageLoan];

export type CompareSelectPayload = {
  readonly selectedLoan: NewMortgageLoan;
  readonly comparableLoans: readonly NewMortgageLoan[];
  readonly onComplete: (loans: LoanPair) => void;
};

export type CompareResultPayload = CalculationSubject & {
  readonly loansToCompare: LoanPair;
  readonly existingLoans: readonly ExistingMortgageLoan[];
  readonly newLoans: readonly NewMortgageLoan[];
};

export type CalculationUpdatePayload = {
  readonly loan: NewMortgageLoan;
  readonly onComplete: (loan: NewMortgageLoan) => void;
};

export type TermsConditionsPayload = {
  readonly sceneTitle?: string;
  readonly infoMessageSections?: readonly InfoMessageSection[];
};

export type ShareCalculationPayload = CalculationSubject & {
  readonly newMortgageLoanList: readonly NewMortgageLoan[];
  readonly existingMortgageLoanList: readonly ExistingMortgageLoan[];
};
