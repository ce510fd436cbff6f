import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { compileMinimumValue } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BoldButton } from '../../panels/BoldButton';
import { PanelTitle } from '../../panels/PanelTitle';
import { sumAmounts } from '../fundTradeRules';
import { useCurrentDebitAccountValues } from '../useDebitAccount';
import { FundAmountBox } from './FundAmountBox';
import { FundLine, FundTotal } from './FundLine';
import { FundPanel } from './FundPanel';
import type { FundAmountsProps } from './FundSellQuantityPanel';

type Label =
  | 'panelAmountTitle'
  | 'buyAmount'
  | 'buyInputMinAmount'
  | 'totalBuyAmount'
  | 'totalAmountErrorLabel'
  | 'panelAmountBuyConfirmationText'
  | 'submitButtonBuy';

/** The least that can be bought of each fund. */
const useMinimumAmount = () => {
  const { buyAmount } = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.FUND_TRADE),
  );
  return getValidationRuleLimit(buyAmount?.validationRules ?? [], ValidationRuleType.MinValue) ?? 0;
};

/** How much is bought of each fund. The bank decides whether there is money enough. */
export const FundBuyAmountPanel = ({
  panel,
  isEnabled,
  securities,
  values,
  custody,
  onChangeAmount,
  isLocked,
  onComplete,
}: FundAmountsProps) => {
  const { labels } = useLabelProvider<Label>(SceneType.FUND_TRADE);
  const intl = useIntl();
  const minimum = useMinimumAmount();
  const { balanceDisposable } = useCurrentDebitAccountValues(values, custody);
  const total = sumAmounts(values.amounts);
  const currencyCode = securities[0]?.price?.currencyCode ?? 'SEK';
  const format = (amount: number, code = currencyCode) =>
    formatMoney(intl, { amount, currencyCode: code });
  const getAmount = (key: string) => values.amounts[key] ?? 0;
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <FundPanel panel={panel} isEnabled={isEnabled} variation="variation3">
      <PanelTitle text={labels.panelAmountTitle} color={color} />
      {securities.map((fund) => {
        const { securityCombinedKey, price } = fund;
        const amount = getAmount(securityCombinedKey);
        return (
          <FundLine key={securityCombinedKey} fund={fund}>
            <FundAmountBox
              label={labels.buyAmount}
              text={format(amount, price?.currencyCode)}
              disabled={isLocked}
              keyboard={{
                value: amount,
                label: labels.panelAmountTitle,
                currencyCode: price?.currencyCode,
                showCurrencySymbol: true,
                minValue: minimum,
                note: compileMinimumValue(labels.buyInputMinAmount, { minimum: String(minimum) }),
              }}
              onSubmit={(entered) => onChangeAmount(securityCombinedKey, entered)}
            />
          </FundLine>
        );
      })}
      <FundTotal label={labels.totalBuyAmount} text={format(total)} />
      {balanceDisposable && total > balanceDisposable.decimalValue && (
        <View style={styles.warning}>
          <Icon80 name="warningCircle" color={color} />
          <TextPlain
            text={labels.totalAmountErrorLabel}
            fontSize={13}
            color={color}
            style={styles.warningText}
          />
        </View>
      )}
      <InfoTextNote text={labels.panelAmountBuyConfirmationText} color={color} />
      {!isLocked && (
        <View style={styles.button}>
          <BoldButton
            colorPair={colorScheme.commonColors.investment}
            title={labels.submitButtonBuy}
            disabled={securities.some((fund) => getAmount(fund.securityCombinedKey) < minimum)}
            onPress={() => {
              panel.resetPanelPosition();
              onComplete();
            }}
          />
        </View>
      )}
    </FundPanel>
  );
};

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 30,
    marginBottom: 20,
  },
  warningText: { flex: 1, marginLeft: 10 },
  button: { marginHorizontal: 20 },
});
