import { StyleSheet, View } from 'react-native';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { SecurityOrderType } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { BoldSelect } from '~/ui/components/form/bold-inputs/BoldSelect';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { FieldDatePickerListRowDeprecated } from '~/ui/components/form/box-inputs/FieldDatePickerListRowDeprecated';
import { getStandardNumericKeyboardColorConfig } from '~/ui/components/form/numeric-keyboard/getStandardNumericKeyboardColorConfig';
import { useNumericKeyboard } from '~/ui/components/form/numeric-keyboard/useNumericKeyboard';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { formatPriceWithCode, PRICE_DECIMALS } from '../../internal/formatPriceWithCode';
import type { ExpiryDateTimeConfig } from '../expiryDays';
import type { TradedSecurity } from '../TradedSecurity';
import { getInstantPrice, getOrderTypeOptions, hasLimit } from '../tradeRules';
import { useSecurityTradeMandatoryFormFields } from '../useSecurityTradeMandatoryFormFields';
import { useTradeForm } from '../useTradeForm';
import { getSectionColors } from './sectionColors';

/** Of the limit and the expiry date, which make room for themselves. */
export const ORDER_TYPE_FIELD_HEIGHT = 184;

/** The price of an order that is carried out at once. */
const useOrderTypePrice = (
  orderType: SecurityOrderType | undefined,
  { securityDetails, tradeMode }: TradedSecurity,
) => {
  const { labels } = useLabelProvider<'price'>(SceneType.SECURITY_TRADE);
  const { formatCurrency } = useIntl();
  const price = getInstantPrice(securityDetails, tradeMode);
  return orderType === SecurityOrderType.INSTANT && price
    ? `${labels.price}: ${formatCurrency(price.amount, price.currencyCode, formatPriceWithCode(price.currencyCode))}`
    : undefined;
};

const LimitInput = ({ currencyCode }: { currencyCode: string }) => {
  const { values, enterNumber } = useTradeForm();
  const { getField, getNumberRules } = useSecurityTradeMandatoryFormFields();
  const { value } = useRuledField<number>('limit', getNumberRules('limit'), {
    isActive: hasLimit(values.orderType),
  });
  const { formatNumber } = useIntl();
  const { investment } = colorScheme.commonColors;
  const { openNumericKeyboard } = useNumericKeyboard(
    getStandardNumericKeyboardColorConfig(investment),
  );
  const { label } = getField('limit');
  // Not awaited by the press: a customer who leaves the keyboard gives no answer.
  const typeLimit = () => {
    void openNumericKeyboard({
      label,
      value,
      maximumFractionDigits: PRICE_DECIMALS,
      currencyCode,
      showCurrencySymbol: false,
    }).then((limit) => enterNumber('limit', limit));
  };
  return (
    <BoxInput
      title={label}
      titleIcon="stock"
      value={[
        value === undefined
          ? ''
          : formatNumber({ value, formatOptions: { maximumFractionDigits: PRICE_DECIMALS } }),
      ]}
      colorPairBrandVariation={investment}
      onPress={typeLimit}
    />
  );
};

const ExpiryDateInput = ({ disabledExpiryDays, maxDate }: ExpiryDateTimeConfig) => {
  const { values } = useTradeForm();
  const { getField } = useSecurityTradeMandatoryFormFields();
  const { label, validationRules } = getField('expiryDate');
  return (
    <FieldDatePickerListRowDeprecated
      id="expiryDate"
      titleIcon="calendarStroke"
      // A date that can't be seen must not hold the order back.
      mandatoryFieldConfig={{
        label,
        validationRules: hasLimit(values.orderType) ? validationRules : [],
      }}
      disabledDays={disabledExpiryDays}
      minDate={getBankDay()}
      maxDate={maxDate}
      colorPairBrandVariation={colorScheme.commonColors.investment}
    />
  );
};

type Props = TradedSecurity & {
  expiryDateTimeConfig: ExpiryDateTimeConfig;
  onChange: () => void;
};

export const FormSectionOrderType = ({ expiryDateTimeConfig, onChange, ...security }: Props) => {
  const { values, chooseOrderType } = useTradeForm();
  const { getField } = useSecurityTradeMandatoryFormFields();
  const { label, validationRules, options = [] } = getField('orderType');
  const { value } = useRuledField<SecurityOrderType>('orderType', validationRules);
  const note = useOrderTypePrice(value, security);
  const isLimitShown = hasLimit(values.orderType);
  return (
    <View>
      <BoldSelect
        {...getSectionColors()}
        options={getOrderTypeOptions(options, security.securityDetails, value)}
        value={value}
        onChange={(orderType) => {
          chooseOrderType(orderType, security);
          onChange();
        }}
        label={label}
        note={note}
      />
      <TransitionFade show={isLimitShown} durationIn={300} durationOut={200} style={styles.limit}>
        <LimitInput currencyCode={security.securityDetails.currency} />
        <ExpiryDateInput {...expiryDateTimeConfig} />
      </TransitionFade>
    </View>
  );
};

const styles = StyleSheet.create({
  limit: {
    position: 'absolute',
    top: '100%',
    // Rows of a form keep a distance to the edges themselves.
    left: -20,
    right: -20,
    height: ORDER_TYPE_FIELD_HEIGHT,
    paddingTop: 20,
    gap: 10,
  },
});
