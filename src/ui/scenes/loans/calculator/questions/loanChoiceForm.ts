import type { MortgageLoan } from '~/api/types/mortgageLoans';

/** Names the field by the loan's place: a form would read the dots of an id as a path. */
export const getLoanFieldName = (index: number) => `loan${index}`;

type LoanChoice = Record<string, boolean | undefined>;

/** At first all loans are chosen. */
export const loanChoiceFormInitialValues = (loans: readonly MortgageLoan[]): LoanChoice =>
  Object.fromEntries(loans.map((_, index) => [getLoanFieldName(index), true]));

/** The ids of the chosen loans, in the order of the list. */
export const pickLoanKeys = (loans: readonly MortgageLoan[], choice: LoanChoice) =>
  loans.filter((_, index) => choice[getLoanFieldName(index)]).map(({ loanId }) => loanId);
