import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { SelectButton } from '~/ui/components/buttons/SelectButton';
import type { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { isSubmitted } from '~/ui/scenes/payments/frame/PaymentStackPanelContainer';
import { PAYMENT_TAB_BUTTON_HEIGHT } from '~/ui/scenes/payments/internal/paymentTabSizes';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import { AmountInputScreenReader } from './AmountInputScreenReader';
import { MainPanelHeader } from './MainPanelHeader';
import type { MainPanelViewProps } from './MainPanelViewProps';
import { MinimumAmountWarning } from './MinimumAmountWarning';

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_ROOT);

/** The amount is typed into a plain field, which a screen reader can read. */
export const PaymentSharedPanelMainScreenReader = ({
  amount,
  currencyCode,
  amountText,
  minimumAmountText,
  isBelowMinimum,
  isNextDisabled,
  refusal,
  isActive,
  showCurrencySelector,
  title,
  showTitle,
  swipeApproveState,
  onNextButtonPress,
  onValueChangeHandler,
  onCurrencyButtonPressHandler,
}: MainPanelViewProps & { swipeApproveState: SwipeApproveState }) => {
  const labels = usePaymentLabels();
  const { payment } = colorScheme.commonColors;
  const { color } = payment.fg;
  if (isSubmitted(swipeApproveState)) {
    return null;
  }
  return (
    <View
      testID={PaymentSharedPanels.MAIN}
      pointerEvents={isActive ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { backgroundColor: payment.bg.color }]}
    >
      <MainPanelHeader
        title={title}
        showTitle={showTitle}
        amountText={amountText}
        showAmount={!isActive}
      />
      {isActive && (
        <View style={styles.body}>
          <View style={{ height: PAYMENT_TAB_BUTTON_HEIGHT }} />
          <AmountInputScreenReader
            amount={amount}
            currencyCode={currencyCode}
            headerTitle={labels.amount}
            onValueChange={onValueChangeHandler}
          />
          {refusal && (
            <MinimumAmountWarning minimumAmountFormatted={refusal} enableWarning color={color} />
          )}
          {minimumAmountText && (
            <MinimumAmountWarning
              minimumAmountFormatted={minimumAmountText}
              enableWarning={isBelowMinimum}
              color={color}
            />
          )}
          {showCurrencySelector && (
            <SelectButton
              title={currencyCode}
              testID={testIds.selectCurrency}
              colorPairBrandVariation={payment}
              bgVariationKey="variation1"
              onPress={onCurrencyButtonPressHandler}
            />
          )}
          <ButtonShy
            title={labels.nextButtonTitle}
            testID={testIds.next}
            color={color}
            accessibilityLabel={`${labels.nextButtonTitle}, ${amountText}`}
            disabled={isNextDisabled}
            onPress={onNextButtonPress}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ body: { alignItems: 'center' } });
