import type { BrfLoan, DlrLoan, MortgageLoan, SbabLoan } from '~/api/types/mortgageLoans';
import { convertToSectionList } from '~/base/helpers/lists';
import { formatTKLoanAddress } from '../formatTKLoanAddress';
import { LoanProvider } from '../LoanProvider';
import { getDlrAmountsFilteredByLayout } from '../mortgage-details/dlrLoanDetails';
import type { LoanGroup } from './LoanListItem';

type PrepareLoans<Loan> = (
  loans: readonly Loan[],
  principalAmountLabel: string,
  outstandingAmountLabel: string,
) => readonly LoanGroup[];

/** One group for each property, in the order of the lender's list. */
export const prepareZodarivorevLoans: PrepareLoans<MortgageLoan> = (
  loans,
  principalAmountLabel,
  outstandingAmountLabel,
) => {
  const properties = convertToSectionList(
    ({ realPropertyAddress }) => formatTKLoanAddress(realPropertyAddress),
    loans,
  );
  return properties.map(({ title: address, data: loansOnProperty }) => ({
    address,
    loans: loansOnProperty.map((loan) => ({
      loanType: loan.productName,
      interestRate: loan.interestRate,
      address,
      principalAmountLabel,
      principalAmount: loan.principalAmount,
      outstandingAmountLabel,
      outstandingAmount: loan.outstandingAmount,
      loanSurveillance: loan.loanSurveillance,
      loanData: {
        loanProvider: LoanProvider.ZODARIVOREV,
        id: loan.loanId,
        allMortgageLoanIdList: loansOnProperty.map(({ loanId }) => loanId),
        loanSurveillance: loan.loanSurveillance,
      },
    })),
  }));
};

export const prepareSbabLoans: PrepareLoans<SbabLoan> = (
  loans,
  principalAmountLabel,
  outstandingAmountLabel,
) =>
  loans.map((loan) => {
    const address = loan.apartmentShare ?? undefined;
    return {
      address,
      loans: [
        {
          loanType: loan.loanNumber,
          interestRate: loan.currentInterestRate,
          address,
          principalAmountLabel,
          principalAmount: loan.principalAmount,
          outstandingAmountLabel,
          outstandingAmount: loan.currentDebt,
          loanData: { loanProvider: LoanProvider.SBAB, id: loan.id },
        },
      ],
    };
  });

/** Of some loans the lender tells nothing but that they are there. */
const isDescribed = ({ data }: Partial<DlrLoan>) => data !== undefined;

export const prepareDlrLoans: PrepareLoans<DlrLoan> = (
  loans,
  principalAmountLabel,
  outstandingAmountLabel,
) =>
  loans.filter(isDescribed).map((dlrLoan) => {
    const { data } = dlrLoan;
    const address = formatTKLoanAddress({
      streetName: data.propertyAddress,
      postalCode: data.propertyPostCode,
      postalDistrict: data.propertyPostDistrict,
    });
    return {
      address,
      loans: [
        {
          ...getDlrAmountsFilteredByLayout(dlrLoan),
          loanType: data.loanTypeName,
          interestRate: data.cashLoanInterestRate,
          address,
          principalAmountLabel,
          outstandingAmountLabel,
          loanData: { loanProvider: LoanProvider.DLR, id: data.loanNumber, dlrLoan },
        },
      ],
    };
  });

export const prepareBrfLoans: PrepareLoans<BrfLoan> = (
  loans,
  principalAmountLabel,
  outstandingAmountLabel,
) =>
  loans.map((loan) => ({
    loans: [
      {
        loanType: loan.loanAccountType,
        principalAmountLabel,
        principalAmount: loan.registeredDebt,
        outstandingAmountLabel,
        outstandingAmount: loan.outstandingDebt,
        loanData: { loanProvider: LoanProvider.BRF, id: loan.loanId },
      },
    ],
  }));

/** The lists of all lenders in one shape. */
export const usePrepareLoans = (
  mortgageLoans: readonly MortgageLoan[],
  dlrLoans: readonly DlrLoan[],
  brfLoans: readonly BrfLoan[],
  sbabLoans: readonly SbabLoan[],
  ...labels: [principalAmountLabel: string, outstandingAmountLabel: string]
) => ({
  loanGroupListZodarivorev: prepareZodarivorevLoans(mortgageLoans, ...labels),
  loanGroupListSbab: prepareSbabLoans(sbabLoans, ...labels),
  loanGroupListDlr: prepareDlrLoans(dlrLoans, ...labels),
  loanGroupListBrf: prepareBrfLoans(brfLoans, ...labels),
});
