import type { DecimalDescription } from '~/api/types/money';
import type { SecurityDetails } from '~/api/types/securities';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';

type TextKey =
  | 'type'
  | 'branch'
  | 'miFIDClassComplex'
  | 'currency'
  | 'exchangeCountry'
  | 'annualManagementCost'
  | 'nominalAmount'
  | 'amortisation'
  | 'convertible'
  | 'nominal'
  | 'duration'
  | 'correlation'
  | 'couponDate'
  | 'maturityDate'
  | 'paymentFrequency'
  | 'commissionNumber'
  | 'miFIDInstrument'
  | 'liquid'
  | 'priceListKey'
  | 'entryExitCosts'
  | 'yes'
  | 'no';

export type SecurityInformationLabels = Readonly<Record<TextKey, string>> & {
  readonly [Key in
    | 'securityTypes'
    | 'amortisationCode'
    | 'priceList'
    | 'additionalTextCode']?: readonly LabelMapping[];
};

export type SecurityInformation = { readonly term: string; readonly detail: string };

/** What the bank knows of a security, row by row; what it doesn't know has no row. */
export const getSecurityDetailsInformation = (
  security: SecurityDetails,
  { formatNumber, formatLongDate }: Pick<I18n, 'formatNumber' | 'formatLongDate'>,
  labels: SecurityInformationLabels,
): SecurityInformation[] => {
  const mapYesNoLabel = (flag = false) => (flag ? labels.yes : labels.no);
  const formatDecimal = (value?: DecimalDescription) =>
    value &&
    formatNumber({ value: value.decimalValue, formatOptions: { minimumFractionDigits: 2 } });
  const formatPercent = (value?: DecimalDescription) => value && `${formatDecimal(value)}%`;
  const formatDate = (date?: string) => (date ? formatLongDate(date) : undefined);
  const mapCode = (mappings: readonly LabelMapping[] | undefined, code?: string) =>
    code ? getLabelMapping(mappings, code) : undefined;

  const rows: readonly (readonly [term: string, detail: string | undefined])[] = [
    [labels.type, getLabelMapping(labels.securityTypes, security.securityType)],
    [labels.branch, security.branch],
    [labels.miFIDClassComplex, mapYesNoLabel(security.isMiFIDComplexClass)],
    [labels.currency, security.currency],
    [labels.exchangeCountry, security.exchangeCountry],
    [labels.annualManagementCost, formatPercent(security.annualManagementCost)],
    [labels.nominalAmount, formatDecimal(security.nominalAmount)],
    [labels.amortisation, mapCode(labels.amortisationCode, security.amortisationCode)],
    [labels.convertible, security.convertible ? labels.yes : undefined],
    [labels.nominal, formatDecimal(security.nominal)],
    [labels.duration, formatDecimal(security.duration)],
    [labels.correlation, formatDecimal(security.correlation?.amount)],
    [labels.couponDate, formatDate(security.couponDate)],
    [labels.maturityDate, formatDate(security.maturityDate)],
    [labels.paymentFrequency, security.paymentFrequency ? String(security.paymentFrequency) : ''],
    [labels.commissionNumber, formatDecimal(security.commissionNumber)],
    [labels.miFIDInstrument, mapYesNoLabel(security.isMiFIDInstrument)],
    [labels.liquid, security.isLiquid ? labels.yes : undefined],
    [labels.priceListKey, mapCode(labels.priceList, security.priceList)],
    [labels.entryExitCosts, formatPercent(security.entryExitCosts)],
  ];
  return rows.flatMap(([term, detail]) => (detail ? [{ term, detail }] : []));
};
