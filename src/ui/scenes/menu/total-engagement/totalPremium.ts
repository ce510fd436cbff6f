import type {
  DataLoaderLifeInsurance,
  DataLoaderOtherInsurancePolicy,
} from '~/api/types/dataLoaders';
import type { I18n } from '~/content/formatting/i18n';

type Insurance = DataLoaderLifeInsurance | DataLoaderOtherInsurancePolicy;

export const isInsuranceDataType = (records: readonly object[]): records is readonly Insurance[] =>
  records.every((record) => 'insuranceNumber' in record && Boolean(record.insuranceNumber));

/** In the currency of the first insurance; nothing if a record is none. */
export const calculateTotalPremium = (
  records: readonly object[],
  intl: Pick<I18n, 'formatCurrency'>,
): string => {
  if (!isInsuranceDataType(records) || !records[0]) {
    return '';
  }
  const total = records.reduce(
    (sum, { annualPremium }) => sum + annualPremium.amount.decimalValue,
    0,
  );
  return intl.formatCurrency(total, records[0].annualPremium.currencyCode, {
    showCurrencyDisplay: true,
  });
};
