import type {
  OngoingDueDiligenceIndicator,
  OngoingDueDiligenceStatus,
} from '~/api/types/dueDiligence';
import type { OngoingDueDiligenceType } from '~/api/types/enums';
import { isDefined } from '~/base/helpers/values';
import { compileCountryLabel } from '~/content/labels/labelTemplates';
import { escapeHtml } from '~/platform/webView/escapeHtml';

export type DueDiligenceLabels = {
  flows?: readonly { type: string; headerTitle: string; bodyText: string }[];
  indicators?: readonly { value: number; label: string }[];
  ongoingDueDiligenceUrl: string;
  headerTitle: string;
  nextButtonLabel: string;
  skipButtonLabel: string;
};

export type CountryNames = readonly { value: string; label: string }[];

export const getCurrentStatus = (
  statuses: readonly OngoingDueDiligenceStatus[],
  skippedTypes: readonly OngoingDueDiligenceType[],
) => statuses.find(({ type }) => !skippedTypes.includes(type));

const describeReason = (
  { indicator_type, indicator_country }: OngoingDueDiligenceIndicator,
  indicators: DueDiligenceLabels['indicators'],
  countries: CountryNames,
) => {
  const template = indicators?.find(({ value }) => value === indicator_type)?.label;
  const country = countries.find(({ value }) => value === indicator_country)?.label;
  const withoutLabel = [indicator_type, '{{country}}'].filter(isDefined).join(' - ');
  return compileCountryLabel(template ?? withoutLabel, {
    country: escapeHtml(country ?? (indicator_country || '-')),
  });
};

/** Why the bank asks, with the reasons that concern this customer. */
export const getBodyHtml = (
  status: OngoingDueDiligenceStatus | undefined,
  labels: Pick<DueDiligenceLabels, 'flows' | 'indicators'>,
  countries: CountryNames = [],
) => {
  const bodyText = labels.flows?.find(({ type }) => type === status?.type)?.bodyText ?? '';
  if (!status?.indicators?.length) {
    return bodyText;
  }
  const reasons = status.indicators.map(
    (indicator) => `<li>${describeReason(indicator, labels.indicators, countries)}</li>`,
  );
  return `${bodyText}<br /><ul>${reasons.join('\n')}</ul>`;
};
