import type { AmountWithCurrency } from '~/api/types/money';
import {
  type ExistingMortgageLoan,
  LoanCalculationCategory,
  type NewMortgageLoan,
  type RealPropertyAddress,
} from '~/api/types/mortgageLoans';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { compileTemplate } from '~/content/labels/compileTemplate';
import {
  type DescriptionListItem,
  detailsBuilder,
} from '~/ui/components/description/detailsBuilder';
import { type ComparisonKey, getMortgageLoanCalculationComparison } from '../comparisonRows';
import { getTKDurationYear } from '../tkDurationYears';

type LabelKey =
  | ComparisonKey
  | 'calculationCategory'
  | 'calculationCategoryRemortgage'
  | 'calculationCategoryRemortgageCash'
  | 'calculationCategorySupplementary'
  | 'propertyAddress'
  | 'propertyValue'
  | 'proceeds'
  | 'existingLoan'
  | 'keyFiguresLoanProduct'
  | 'keyFiguresPrincipalAmount'
  | 'interestOnlyPeriod'
  | 'tenorPeriod'
  | 'durationYearValue';
export type ShareCalculationLabels = Readonly<Record<LabelKey, string>>;

type Calculation = {
  readonly newMortgageLoanList: readonly NewMortgageLoan[];
  readonly loanCalculationCategory: LoanCalculationCategory;
  readonly realPropertyAddress?: RealPropertyAddress;
  readonly realPropertyValue?: AmountWithCurrency;
  readonly existingMortgageLoanList: readonly ExistingMortgageLoan[];
};

const joinPresent = (parts: readonly (string | undefined)[]) => parts.filter(Boolean).join(' ');

/** In one line. */
export const concatRealPropertyAddress = (address: RealPropertyAddress) => {
  const street = joinPresent([address.streetName, address.streetCode, address.houseNumber]);
  const town = joinPresent([address.postalDistrict, address.postalCode, address.countryCode]);
  return `${street}, ${town}`;
};

const getCalculationTypeLabel = (
  labels: ShareCalculationLabels,
  category: LoanCalculationCategory,
) =>
  ({
    [LoanCalculationCategory.REMORTGAGE]: labels.calculationCategoryRemortgage,
    [LoanCalculationCategory.REMORTGAGE_CASH]: labels.calculationCategoryRemortgageCash,
    [LoanCalculationCategory.SUPPLEMENTARY]: labels.calculationCategorySupplementary,
  })[category];

const getSharedRows = (i18n: I18n, labels: ShareCalculationLabels, calculation: Calculation) =>
  detailsBuilder()
    .addIf(calculation.loanCalculationCategory, (category) => ({
      term: labels.calculationCategory,
      detail: getCalculationTypeLabel(labels, category),
    }))
    .addIf(calculation.realPropertyAddress, (address) => ({
      term: labels.propertyAddress,
      detail: concatRealPropertyAddress(address),
    }))
    .addIf(calculation.newMortgageLoanList[0]?.extraInformation?.proceeds, (money) => ({
      term: labels.proceeds,
      detail: formatMoney(i18n, money),
    }))
    .addIf(calculation.realPropertyValue, (money) => ({
      term: labels.propertyValue,
      detail: formatMoney(i18n, money),
    }))
    .addEachIf(calculation.existingMortgageLoanList, ({ keyFigures }, index) => ({
      term: joinPresent([labels.existingLoan, index > 0 ? `(${index + 1})` : undefined]),
      detail: keyFigures?.loanProduct ?? '',
    }))
    .details();

const getLoanRows = (i18n: I18n, labels: ShareCalculationLabels, loan: NewMortgageLoan) => {
  const formatYears = (period: string) =>
    compileTemplate(labels.durationYearValue, { year: String(getTKDurationYear(period)) });
  return detailsBuilder()
    .addIf(loan.keyFigures?.loanProduct, (detail) => ({
      term: labels.keyFiguresLoanProduct,
      detail,
    }))
    .addIf(loan.keyFigures?.principalAmount, (money) => ({
      term: labels.keyFiguresPrincipalAmount,
      detail: formatMoney(i18n, money),
    }))
    .addIf(loan.interestOnlyPeriod, (period) => ({
      term: labels.interestOnlyPeriod,
      detail: formatYears(period),
    }))
    .addIf(loan.tenorPeriod, (period) => ({
      term: labels.tenorPeriod,
      detail: formatYears(period),
    }))
    .details();
};

const createLine = ({ term, detail }: DescriptionListItem) => `${term}: ${detail}`;

const createParagraphSection = (rows: readonly DescriptionListItem[]) =>
  `${rows.map(createLine).join('\n')}\n`;

/** What the customer sees of a calculation before it is sent, and the text that the adviser gets. */
export const createSendMortgageLoanCalculationsDetails = (
  i18n: I18n,
  labels: ShareCalculationLabels,
  calculation: Calculation,
) => {
  const existingLoanDetails = getSharedRows(i18n, labels, calculation);
  const newLoanListDetails = calculation.newMortgageLoanList.map((loan) =>
    getLoanRows(i18n, labels, loan),
  );
  const loanParagraphs = calculation.newMortgageLoanList.map((loan, index) =>
    createParagraphSection([
      ...(newLoanListDetails[index] ?? []),
      ...getMortgageLoanCalculationComparison(loan, labels, i18n),
    ]),
  );
  return {
    existingLoanDetails,
    newLoanListDetails,
    sendToAdvisorText: `${createParagraphSection(existingLoanDetails)}\n${loanParagraphs.join('\n')}\n`,
  };
};
