import type {
  DataLoaderLifeInsurance,
  DataLoaderOtherInsurancePolicy,
} from '~/api/types/dataLoaders';
import type { I18n } from '~/content/formatting/i18n';

type Insurance = DataLoaderLifeInsurance | DataLoaderOtherInsurancePolicy;

export const isInsuranceDataType = (records: readonly object[]): records is readonly Insurance[] =>
  records.every((record) => 'insuranceNumber' in record && Boolean(record.insuranceNumber));

/** Nothing if a record is no insurance, a premium is unknown, or they have several currencies. */
export const calculateTotalPremium = (
  records: readonly object[],
  intl: Pick<I18n, 'formatCurrency'>,
): string => {
  if (!isInsuranceDataType(records)) {
    return '';
  }
  const [currency, ...others] = new Set(
    records.map(({ annualPremium }) => annualPremium?.currencyCode),
  );
  const premiums = records.flatMap(({ annualPremium }) => annualPremium?.amount ?? []);
  if (!currency || others.length > 0 || premiums.length < records.length) {
    return '';
  }
  const total = premiums.reduce((sum, { decimalValue }) => sum + decimalValue, 0);
  return intl.formatCurrency(total, currency, {
    showCurrencyDisplay: true,
  });
};
