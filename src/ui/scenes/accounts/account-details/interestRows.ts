import { type AccountDetails, InterestRateType, type InterestStep } from '~/api/types/accounts';
import type { Amount } from '~/content/formatting/formatCurrency';
import type { I18n } from '~/content/formatting/i18n';
import { compileTemplate } from '~/content/labels/compileTemplate';

export type InterestLabels = Readonly<
  Partial<Record<InterestRateType | 'interestStepAbove', string>>
>;
export type AmountFormats = Pick<I18n, 'formatCurrency' | 'formatPercentage'>;

export type FormattedInterest<Value = string | readonly { label: string; value: string }[]> = {
  readonly type: InterestRateType;
  /** Absent for a type that the app doesn't know. */
  readonly label?: string;
  /** A text, or one row for each amount band. */
  readonly formattedValue: Value;
};

/** The upper bound of a step that has none. */
const NO_LIMIT = 9_999_999_999_999;

const isOpenEnded = ({ amountLevel }: InterestStep) =>
  !amountLevel || amountLevel.decimalValue === NO_LIMIT;

/** In the order in which interest is listed. */
export const getOrderedInterestTypeLabelMappings = (labels: InterestLabels) =>
  Object.values(InterestRateType).map((type) => ({ type, label: labels[type] }));

const createInterestRows = <Entry extends { readonly interestRateType: InterestRateType }, Value>(
  entries: readonly Entry[],
  labels: InterestLabels,
  formatValue: (entry: Entry) => Value,
): FormattedInterest<Value>[] => {
  const mappings = getOrderedInterestTypeLabelMappings(labels);
  const positions = new Map(mappings.map(({ type }, index) => [type, index]));
  const getPosition = ({ type }: FormattedInterest<Value>) => positions.get(type) ?? -1;
  return entries
    .map((entry) => ({
      type: entry.interestRateType,
      label: mappings[positions.get(entry.interestRateType) ?? -1]?.label,
      formattedValue: formatValue(entry),
    }))
    .sort((first, second) => getPosition(first) - getPosition(second));
};

/** What has accrued, but is not yet part of the balance. */
export const getNotYetCapitalizedInterests = (
  { outstandingInterestList, accountBalance }: AccountDetails,
  labels: InterestLabels,
  { formatCurrency }: AmountFormats,
) =>
  createInterestRows(
    (outstandingInterestList ?? []).filter(({ interestRate }) => interestRate?.integerValue),
    labels,
    ({ interestRate }) =>
      formatCurrency(interestRate, accountBalance?.currencyCode, { showCurrencyDisplay: true }),
  );

const createStepRows = (
  steps: readonly InterestStep[],
  currencyCode: string | undefined,
  labels: InterestLabels,
  { formatCurrency, formatPercentage }: AmountFormats,
) => {
  const withCurrency = (amount?: Amount) =>
    formatCurrency(amount, currencyCode, { showCurrencyDisplay: true });
  const openEnded = steps.findIndex(isOpenEnded);
  const top = openEnded === -1 ? steps.length - 1 : openEnded;

  return steps.slice(0, top + 1).map(({ amountLevel, interestRate }, index) => {
    const from = steps[index - 1]?.amountLevel ?? 0;
    const label =
      index === top
        ? compileTemplate('{{aboveLabel}} {{aboveValue}}', {
            aboveLabel: labels.interestStepAbove ?? '',
            aboveValue: withCurrency(from),
          })
        : `${formatCurrency(from, currencyCode)} - ${withCurrency(amountLevel)}`;
    return { label, value: formatPercentage(interestRate, true) };
  });
};

/** The rates, each for the whole balance or in steps. */
export const getInterests = (
  { interestList, accountBalance }: AccountDetails,
  labels: InterestLabels,
  formats: AmountFormats,
): FormattedInterest[] =>
  createInterestRows(
    (interestList ?? []).filter(({ interestStepList }) => interestStepList?.length),
    labels,
    ({ interestStepList }) => {
      const steps = interestStepList ?? [];
      const [first] = steps;
      return first && (steps.length === 1 || isOpenEnded(first))
        ? formats.formatPercentage(first.interestRate, true)
        : createStepRows(steps, accountBalance?.currencyCode, labels, formats);
    },
  );

export const hasDisplayableInterestSteps = (
  interest: FormattedInterest,
): interest is FormattedInterest<readonly { label: string; value: string }[]> =>
  typeof interest.formattedValue !== 'string';
