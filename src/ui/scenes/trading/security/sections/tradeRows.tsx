import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { useApi } from '~/api/provider/useApi';
import type { TradeOrderCostsPayload } from '~/api/types/custody';
import { SecurityOrderType } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useCurrencyConverter } from '~/content/formatting/useCurrencyConverter';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { HeaderDescriptionRow } from '../../panels/HeaderDescriptionRow';
import { SecurityTradeMode } from '../../shared/SecurityTradeMode';
import type { TradedSecurity } from '../TradedSecurity';
import { estimateQuantity, estimateValue, getCostsPayload } from '../tradeEstimates';
import { useTradeForm } from '../useTradeForm';

const useTradeLabels = <Label extends string>() =>
  useLabelProvider<Label>(SceneType.SECURITY_TRADE).labels as Record<Label, string>;

export const TradeEstimatedQuantity = (security: TradedSecurity) => {
  const labels = useTradeLabels<'estimatedQuantity'>();
  const { values } = useTradeForm();
  const { data, error } = useCurrencyConverter(
    security.custodyCurrency,
    security.securityDetails.currency,
  );
  useErrorHandler(error, NO_ACTION_ERROR_CONFIG);
  const quantity = data && estimateQuantity(values, security, data.convert);
  return quantity ? (
    <HeaderDescriptionRow label={labels.estimatedQuantity} value={String(quantity)} />
  ) : null;
};

export const TradeEstimatedValue = (security: TradedSecurity) => {
  const { securityDetails, custodyCurrency } = security;
  const labels = useTradeLabels<'estimatedValue'>();
  const intl = useIntl();
  const { values } = useTradeForm();
  const { data, error } = useCurrencyConverter(securityDetails.currency, custodyCurrency);
  useErrorHandler(error, NO_ACTION_ERROR_CONFIG);
  const value = data && estimateValue(values, security, data.convert);
  return value !== undefined && custodyCurrency ? (
    <HeaderDescriptionRow
      label={labels.estimatedValue}
      value={formatMoney(intl, { amount: value, currencyCode: custodyCurrency })}
    />
  ) : null;
};

const tradeOrderCostsQueryCategory = 'tradeOrderCosts';

/** What the bank expects an order to cost. Nothing is asked without a payload. */
const useTradeOrderCosts = (payload?: TradeOrderCostsPayload) => {
  const api = useApi();
  return useQuery({
    queryKey: [tradeOrderCostsQueryCategory, payload],
    queryFn: () =>
      api.getTradeOrderCosts(
        assertExists(payload, 'Expected payload to exist in tradeOrderCosts query'),
      ),
    enabled: Boolean(payload),
  });
};

export const TradeOrderCosts = (security: TradedSecurity) => {
  const labels = useTradeLabels<
    'estimatedTradingValueText' | 'estimatedTradingCostText' | 'estimatedTotalTradeText'
  >();
  const intl = useIntl();
  const { data } = useTradeOrderCosts(getCostsPayload(useTradeForm().values, security));
  return (
    <View>
      <HeaderDescriptionRow
        label={labels.estimatedTradingValueText}
        value={formatMoney(intl, data?.tradeValue)}
      />
      <HeaderDescriptionRow
        label={labels.estimatedTradingCostText}
        value={formatMoney(intl, data?.tradeFee)}
      />
      {security.tradeMode === SecurityTradeMode.BUY && (
        <HeaderDescriptionRow
          label={labels.estimatedTotalTradeText}
          value={formatMoney(intl, data?.total)}
        />
      )}
    </View>
  );
};

const infoTextIds = {
  [SecurityOrderType.INSTANT]: 'instantOrderInfoText',
  [SecurityOrderType.MARKET]: 'marketOrderInfoText',
  [SecurityOrderType.LIMIT_ORDER]: 'limitOrderInfoText',
  [SecurityOrderType.ORDER]: 'orderOrderInfoText',
} as const;

/** Explains the chosen order type. */
export const TradeInfo = () => {
  const labels = useTradeLabels<(typeof infoTextIds)[keyof typeof infoTextIds]>();
  const { orderType } = useTradeForm().values;
  return orderType ? (
    <TextPlain
      text={labels[infoTextIds[orderType]]}
      fontSize={13}
      color={colorScheme.commonColors.investment.fg.color}
      style={{ textAlign: 'center' }}
    />
  ) : null;
};
