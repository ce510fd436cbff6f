import { View } from 'react-native';
import type { TradeInformation } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { compileFundBuyMinMax } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BoldButton } from '../../panels/BoldButton';
import type { TradedFund } from '../../shared/FundTradeMode';
import {
  type FundTradeValues,
  getHeldValue,
  getPercentage,
  getShareOfValue,
} from '../fundTradeRules';
import { FundAmountBox } from './FundAmountBox';
import { FundLine, FundTotal } from './FundLine';
import { FundPanel } from './FundPanel';

export type FundAmountsProps = {
  panel: PanelRecord;
  isEnabled: boolean;
  securities: readonly TradedFund[];
  values: FundTradeValues;
  custody?: TradeInformation;
  onChangeAmount: (securityCombinedKey: string, amount: number) => void;
  /** While the amounts wait for their approval. */
  isLocked: boolean;
  onComplete: () => void;
};

type Label =
  | 'sellAmount'
  | 'panelBuyAmountPercentageInput'
  | 'totalSellAmount'
  | 'panelSellQuantityConfirmationText'
  | 'submitButtonSell'
  | 'panelAmountTitle'
  | 'buyMinMaxAmount'
  | 'custodyItemQuantity';

type LineProps = Pick<FundAmountsProps, 'onChangeAmount' | 'isLocked'> & {
  fund: TradedFund;
  amount: number;
  holding?: TradeInformation;
  currencyCode: string;
};

const PERCENTAGE_WIDTH = 110;

const SellLine = ({ fund, amount, holding, currencyCode, isLocked, onChangeAmount }: LineProps) => {
  const { labels } = useLabelProvider<Label>(SceneType.FUND_TRADE);
  const intl = useIntl();
  const heldValue = getHeldValue(holding);
  const quantity = holding?.quantity;
  const format = (value: number) => formatMoney(intl, { amount: value, currencyCode });
  const percentage = getPercentage(amount, heldValue);
  const change = (value: number) => onChangeAmount(fund.securityCombinedKey, value);
  return (
    <FundLine
      fund={fund}
      note={
        quantity && heldValue
          ? `${labels.custodyItemQuantity} ${intl.formatNumber({
              value: quantity.decimalValue,
              formatOptions: { minimumFractionDigits: quantity.noOfDecimals },
            })}`
          : undefined
      }
    >
      <FundAmountBox
        label={labels.panelBuyAmountPercentageInput}
        text={`${percentage.toFixed(2)} %`}
        width={PERCENTAGE_WIDTH}
        disabled={isLocked}
        hasError={heldValue > 0 && amount > heldValue}
        keyboard={{
          value: Number(percentage.toFixed(2)),
          label: labels.panelBuyAmountPercentageInput,
          maxValue: 100,
          note: compileFundBuyMinMax(labels.buyMinMaxAmount, { minimum: '0%', maximum: '100%' }),
        }}
        onSubmit={(entered) => change(getShareOfValue(entered, heldValue))}
      />
      <FundAmountBox
        label={labels.sellAmount}
        text={format(amount)}
        disabled={isLocked}
        keyboard={{
          value: amount,
          label: labels.panelAmountTitle,
          currencyCode,
          showCurrencySymbol: true,
          maxValue: heldValue,
          note: `Max. ${format(heldValue)}`,
        }}
        onSubmit={change}
      />
    </FundLine>
  );
};

type Props = FundAmountsProps & {
  getFundHolding: (fund: TradedFund) => TradeInformation | undefined;
};

/** How much of each fund is sold, as money or as a part of what is held. */
export const FundSellQuantityPanel = ({
  panel,
  isEnabled,
  securities,
  values,
  getFundHolding,
  onChangeAmount,
  isLocked,
  onComplete,
}: Props) => {
  const { labels } = useLabelProvider<Label>(SceneType.FUND_TRADE);
  const lines = securities.map((fund) => {
    const holding = getFundHolding(fund);
    return {
      fund,
      holding,
      amount: values.amounts[fund.securityCombinedKey] ?? 0,
      // What is entered is a part of the holding's value, in its currency.
      currencyCode: holding?.marketValue?.currencyCode ?? fund.price?.currencyCode ?? 'SEK',
    };
  });
  return (
    <FundPanel panel={panel} isEnabled={isEnabled} variation="variation2">
      {lines.map((line) => (
        <SellLine
          key={line.fund.securityCombinedKey}
          {...line}
          isLocked={isLocked}
          onChangeAmount={onChangeAmount}
        />
      ))}
      <FundTotal label={labels.totalSellAmount} amounts={lines} />
      <InfoTextNote
        text={labels.panelSellQuantityConfirmationText}
        color={colorScheme.commonColors.investment.fg.color}
      />
      {!isLocked && (
        <View style={{ marginHorizontal: 20 }}>
          <BoldButton
            colorPair={colorScheme.commonColors.investment}
            title={labels.submitButtonSell}
            disabled={lines.some(({ amount, holding }) => amount > getHeldValue(holding))}
            onPress={onComplete}
          />
        </View>
      )}
    </FundPanel>
  );
};
