import type {
  DataLoaderLifeInsurance,
  DataLoaderOtherInsurancePolicy,
} from '~/api/types/dataLoaders';
import type { I18n } from '~/content/formatting/i18n';

type Insurance = DataLoaderLifeInsurance | DataLoaderOtherInsurancePolicy;

export const isInsuranceDataType = (records: readonly object[]): records is readonly Insurance[] =>
  records.every((record) => 'insuranceNumber' in record && Boolean(record.insuranceNumber));

/** Nothing if a record is no insurance, or the premiums have several currencies. */
export const calculateTotalPremium = (
  records: readonly object[],
  intl: Pick<I18n, 'formatCurrency'>,
): string => {
  if (!isInsuranceDataType(records)) {
    return '';
  }
  const [currency, ...others] = new Set(
    records.map(({ annualPremium }) => annualPremium.currencyCode),
  );
  if (!currency || others.length > 0) {
    return '';
  }
  const total = records.reduce(
    (sum, { annualPremium }) => sum + annualPremium.amount.decimalValue,
    0,
  );
  return intl.formatCurrency(total, currency, {
    showCurrencyDisplay: true,
  });
};
