import { SecurityOrderType } from '~/api/types/securities';
import {
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { compileSecurityMinMax } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { BoldInputNumeric } from '~/ui/components/form/bold-inputs/BoldInputNumeric';
import { formatPriceWithCode, PRICE_DECIMALS } from '../../internal/formatPriceWithCode';
import type { OrderVariation } from '../SecurityTradeFormValues';
import type { TradedSecurity } from '../TradedSecurity';
import { type Bounds, getQuantityMinMax, getValueMinMax } from '../tradeRules';
import { useSecurityTradeMandatoryFormFields } from '../useSecurityTradeMandatoryFormFields';
import { useTradeForm } from '../useTradeForm';
import { getAmountColors } from './sectionColors';

const useNoteLabels = () =>
  useLabelProvider<'buyMinMaxQuantity' | 'buyMinMaxValue'>(SceneType.SECURITY_TRADE).labels;

/** Tells the bounds of an order that is carried out at once. */
const useLabelQuantityMinMax = ({ minValue, maxValue }: Bounds) => {
  const labels = useNoteLabels();
  const { orderType } = useTradeForm().values;
  return orderType === SecurityOrderType.INSTANT && minValue && maxValue
    ? compileSecurityMinMax(labels.buyMinMaxQuantity, {
        minimum: String(minValue),
        maximum: String(maxValue),
      })
    : undefined;
};

const useLabelValueMinMax = (
  { minValue, maxValue }: Bounds,
  { custodyCurrency }: TradedSecurity,
) => {
  const labels = useNoteLabels();
  const { orderType } = useTradeForm().values;
  const { formatCurrency } = useIntl();
  if (
    orderType !== SecurityOrderType.INSTANT ||
    !custodyCurrency ||
    minValue === undefined ||
    maxValue === undefined
  ) {
    return undefined;
  }
  const format = (value: number) =>
    formatCurrency(value, custodyCurrency, formatPriceWithCode(custodyCurrency));
  return compileSecurityMinMax(labels.buyMinMaxValue, {
    minimum: format(minValue),
    maximum: format(maxValue),
  });
};

type AmountSectionProps = {
  field: OrderVariation;
  bounds: Bounds;
  note?: string;
  formatValue: (value: number) => string;
  maximumFractionDigits: number;
  currencyCode?: string;
  /** More can't be sent, also if it was entered when there was more to sell. */
  mostUnits?: number;
};

const getMaximumRule = (value: number): ValidationRule => ({
  type: ValidationRuleType.MaxValue,
  value,
  priority: 1,
  validationErrorLabel: 'Error',
});

/** The size of an order. An order of nothing can't be sent; the bank's rules are those of a quantity. */
const AmountSection = ({ field, bounds, mostUnits, ...inputProps }: AmountSectionProps) => {
  const { enterNumber } = useTradeForm();
  const { getField, getNumberRules } = useSecurityTradeMandatoryFormFields();
  const rules = [
    ...getNumberRules('quantity'),
    ...(mostUnits === undefined ? [] : [getMaximumRule(mostUnits)]),
  ];
  const { value } = useRuledField<number>(field, rules, {
    validate: (amount = 0) => (amount <= 0 ? 'Error' : undefined),
  });
  return (
    <BoldInputNumeric
      {...getAmountColors()}
      {...inputProps}
      label={getField(field).label}
      value={value ?? 0}
      min={bounds.minValue}
      max={bounds.maxValue}
      onChange={(amount) => enterNumber(field, amount)}
    />
  );
};

export type UnitsProps = TradedSecurity & {
  /** What the chosen account holds. */
  availableQuantity: number;
};

const useUnitBounds = (props: UnitsProps) =>
  getQuantityMinMax({ ...props, orderType: useTradeForm().values.orderType });

export const FormSectionQuantity = (props: UnitsProps) => {
  const { formatNumber } = useIntl();
  const bounds = useUnitBounds(props);
  return (
    <AmountSection
      field="quantity"
      bounds={bounds}
      mostUnits={bounds.maxValue}
      note={useLabelQuantityMinMax(bounds)}
      formatValue={(value) => formatNumber({ value })}
      maximumFractionDigits={0}
    />
  );
};

const moneyFormat = { formatOptions: { maximumFractionDigits: PRICE_DECIMALS } };

export const FormSectionNominal = (props: UnitsProps) => {
  const { formatNumber } = useIntl();
  const bounds = useUnitBounds(props);
  return (
    <AmountSection
      field="nominal"
      bounds={bounds}
      mostUnits={bounds.maxValue}
      note={useLabelQuantityMinMax(bounds)}
      formatValue={(value) => formatNumber({ value, ...moneyFormat })}
      maximumFractionDigits={PRICE_DECIMALS}
    />
  );
};

export const FormSectionValue = (security: TradedSecurity) => {
  const { formatNumber, formatCurrency } = useIntl();
  const { orderType } = useTradeForm().values;
  const bounds = getValueMinMax({ ...security, orderType });
  const { custodyCurrency } = security;
  return (
    <AmountSection
      field="value"
      bounds={bounds}
      note={useLabelValueMinMax(bounds, security)}
      formatValue={(value) =>
        custodyCurrency
          ? formatCurrency(value, custodyCurrency, formatPriceWithCode(custodyCurrency))
          : formatNumber({ value, ...moneyFormat })
      }
      maximumFractionDigits={PRICE_DECIMALS}
      currencyCode={custodyCurrency}
    />
  );
};
