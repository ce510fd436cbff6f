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
import { sumByCurrency } from '../fundTradeRules';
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
  const debitAccount = useCurrentDebitAccountValues(values, custody);
  const lines = securities.map((fund) => ({
    fund,
    amount: values.amounts[fund.securityCombinedKey] ?? 0,
    currencyCode: fund.price?.currencyCode ?? 'SEK',
  }));
  const { balanceDisposable } = debitAccount;
  const isBeyondBalance = sumByCurrency(lines).some(
    ({ amount, currencyCode }) =>
      currencyCode === debitAccount.currencyCode &&
      balanceDisposable &&
      amount > balanceDisposable.decimalValue,
  );
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <FundPanel panel={panel} isEnabled={isEnabled} variation="variation3">
      <PanelTitle text={labels.panelAmountTitle} color={color} />
      {lines.map(({ fund, amount, currencyCode }) => (
        <FundLine key={fund.securityCombinedKey} fund={fund}>
          <FundAmountBox
            label={labels.buyAmount}
            text={formatMoney(intl, { amount, currencyCode })}
            disabled={isLocked}
            keyboard={{
              value: amount,
              label: labels.panelAmountTitle,
              currencyCode,
              showCurrencySymbol: true,
              minValue: minimum,
              note: compileMinimumValue(labels.buyInputMinAmount, { minimum: String(minimum) }),
            }}
            onSubmit={(entered) => onChangeAmount(fund.securityCombinedKey, entered)}
          />
        </FundLine>
      ))}
      <FundTotal label={labels.totalBuyAmount} amounts={lines} />
      {isBeyondBalance && (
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
            disabled={lines.some(({ amount }) => amount < minimum)}
            onPress={onComplete}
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
