import { CurrencyCode } from '~/api/types/CurrencyCode';
import type {
  InsurableObjectProperty,
  InsuranceDetails,
  InsuranceSubCoverage,
} from '~/api/types/insurances';
import { nilOrEmpty } from '~/base/helpers/values';
import type { I18n } from '~/content/formatting/i18n';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';

type Formats = Pick<I18n, 'formatCurrency' | 'formatShortDate'>;

/** The insurer marks money by this unit; anything else is counted in the unit itself. */
const MONEY_UNIT = 'kr';

export const detailFromInsurableObjectProperty = (
  { prefix, amount, unit }: InsurableObjectProperty,
  { formatCurrency }: Pick<Formats, 'formatCurrency'>,
) => {
  const value = unit === MONEY_UNIT ? [formatCurrency(amount, CurrencyCode.DKK)] : [amount, unit];
  return [prefix, ...value].filter((part) => !nilOrEmpty(part)).join(' ');
};

type SummaryLabels = Readonly<Record<'insuranceNumber' | 'coverage' | 'date' | 'price', string>>;

/** What a policy is about. */
export const createInsuranceSummaryDetails = (
  { insuranceNumber, insuredObject, endDate, price, currency }: InsuranceDetails,
  labels: SummaryLabels,
  intl: Formats,
) => {
  const toRow = (property: InsurableObjectProperty) => ({
    term: property.title,
    detail: detailFromInsurableObjectProperty(property, intl),
  });
  return detailsBuilder()
    .add({ term: labels.insuranceNumber, detail: insuranceNumber })
    .addIf(insuredObject, ({ title, subtitle = '' }) => ({
      term: labels.coverage,
      detail: [title, subtitle],
    }))
    .addEachIf(insuredObject?.titles, ({ title, subtitle }) => ({ term: title, detail: subtitle }))
    .add({ term: labels.date, detail: intl.formatShortDate(endDate) })
    .addIf(price, ({ value }) => ({
      term: labels.price,
      detail: intl.formatCurrency(value, currency),
    }))
    .addEachIf(insuredObject?.limits, toRow)
    .addEachIf(insuredObject?.deductibles, toRow)
    .details();
};

/** What the customer pays of a damage themselves, then how much the insurer pays at most. */
export const getDescriptionList = (
  { deductibles, limits }: Pick<InsuranceSubCoverage, 'deductibles' | 'limits'>,
  intl: Pick<Formats, 'formatCurrency'>,
) =>
  [...(deductibles ?? []), ...(limits ?? [])].map((property) => ({
    term: property.title,
    detail: detailFromInsurableObjectProperty(property, intl),
  }));
