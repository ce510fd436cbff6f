import type {
  DataLoaderCard,
  DataLoaderLifeInsurance,
  DataLoaderLoan,
  DataLoaderMortgageLoan,
  DataLoaderOtherInsurancePolicy,
  DataLoaderSecurity,
} from '~/api/types/dataLoaders';
import type { AmountWithCurrency } from '~/api/types/money';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { DataLoaderType } from './DataLoaderType';
import type { TableCardRow } from './TableCardDescription';

/** A record of one of the customer's engagements, with its kind. */
export type DataSet =
  | { readonly type: typeof DataLoaderType.CARD; readonly data: DataLoaderCard }
  | { readonly type: typeof DataLoaderType.LOAN; readonly data: DataLoaderLoan }
  | { readonly type: typeof DataLoaderType.LIFE_INSURANCE; readonly data: DataLoaderLifeInsurance }
  | {
      readonly type: typeof DataLoaderType.INSURANCE_POLICIE;
      readonly data: DataLoaderOtherInsurancePolicy;
    }
  | { readonly type: typeof DataLoaderType.MORTGAGE; readonly data: DataLoaderMortgageLoan }
  | { readonly type: typeof DataLoaderType.SECURITY; readonly data: DataLoaderSecurity };

type Formatters = Pick<I18n, 'formatCurrency' | 'formatShortDate' | 'formatPercentage'>;

/** The label key and the value of each row. */
const getValues = (
  { type, data }: DataSet,
  intl: Formatters,
): readonly (readonly [labelKey: string, value: string])[] => {
  const { formatShortDate, formatPercentage } = intl;
  const money = (value?: AmountWithCurrency) => formatMoney(intl, value);
  switch (type) {
    case DataLoaderType.CARD:
      return [
        ['cardDataProductNameLabel', data.productName],
        ['cardDataCardNumberLabel', data.cardNumber],
        ['cardDataValidToLabel', formatShortDate(data.validTo)],
        ['cardDataCardLimitLabel', money(data.cardLimit)],
      ];
    case DataLoaderType.LOAN:
      return [
        ['loanDataLoanIdLabel', data.loanId],
        ['loanDataBalanceLabel', money(data.balance)],
        ['loanDataDueDateLabel', formatShortDate(data.dueDate)],
        ['loanDataDueAmountLabel', money(data.dueAmount)],
        ['loanDataSettlementsRemainingLabel', data.settlementsRemaining?.toString() ?? ''],
      ];
    case DataLoaderType.LIFE_INSURANCE:
      return [
        ['lifeInsuranceProductNameLabel', data.productName],
        ['lifeInsuranceInsuranceNumberLabel', data.insuranceNumber],
        ['lifeInsuranceDeathBenefitLabel', money(data.deathBenefit)],
        ['lifeInsuranceValidFromLabel', formatShortDate(data.validFrom)],
        ['lifeInsuranceAnnualPremiumLabel', money(data.annualPremium)],
      ];
    case DataLoaderType.INSURANCE_POLICIE:
      return [
        ['insurancePolicieProductNameLabel', data.productName],
        ['insurancePolicieInsuranceNumberLabel', data.insuranceNumber],
        ['insurancePolicieValidFromLabel', formatShortDate(data.validFrom)],
        ['insurancePolicieValidToLabel', formatShortDate(data.validTo)],
        ['insurancePolicieAnnualPremiumLabel', money(data.annualPremium)],
      ];
    case DataLoaderType.MORTGAGE:
      return [
        ['mortgageAccountNumberLabel', data.accountNumber],
        ['mortgageInterestLabel', formatPercentage(data.interest?.amount)],
        ['mortgageBalanceLabel', money(data.balance)],
        ['mortgageNextDueDateLabel', formatShortDate(data.nextDueDate)],
        ['mortgagePaymentAmountLabel', money(data.paymentAmount)],
        ['mortgageLoanTypeLabel', data.loanType],
        ['mortgageInterestTypeLabel', data.interestType],
      ];
    case DataLoaderType.SECURITY:
      return [
        ['securityEngagementTypeLabel', data.engagementType],
        ['securityBalanceDateLabel', formatShortDate(data.balanceDate)],
        ['securityBalanceLabel', money(data.balance)],
      ];
  }
};

/** The first row is the headline. */
export const getEngagementRows = (
  dataSet: DataSet,
  intl: Formatters,
  labels: Readonly<Record<string, string>>,
): TableCardRow[] =>
  getValues(dataSet, intl).map(([labelKey, value]) => ({ key: labels[labelKey] ?? '', value }));
