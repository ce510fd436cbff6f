import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { AmountInput, type AmountInputHandle } from '~/ui/components/amount-input/AmountInput';
import { SelectButton } from '~/ui/components/buttons/SelectButton';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { KeyButtonPunctuation } from '~/ui/components/num-keyboard/KeyButtonPunctuation';
import { KeyButtonText } from '~/ui/components/num-keyboard/KeyButtonText';
import { NumKeyboard } from '~/ui/components/num-keyboard/NumKeyboard';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { PAYMENT_TAB_BUTTON_HEIGHT } from '~/ui/scenes/payments/internal/paymentTabSizes';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import { MainPanelHeader } from './MainPanelHeader';
import type { MainPanelViewProps } from './MainPanelViewProps';
import { MinimumAmountWarning } from './MinimumAmountWarning';
import { getMainHeaderHeight, MAIN_KEYBOARD_HEIGHT } from './mainPanelSizes';

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_ROOT);

/** With less than this, the currency would lie under the tabs. */
const LOWEST_ROOMY_BODY = 230;

/** The amount is typed on the app's own keyboard. */
export const PaymentSharedPanelMainView = ({
  amount,
  currencyCode,
  currencySymbol,
  amountText,
  minimumAmountText,
  isBelowMinimum,
  isNextDisabled,
  refusal,
  isActive,
  showCurrencySelector,
  title,
  showTitle,
  onNextButtonPress,
  onValueChangeHandler,
  onCurrencyButtonPressHandler,
}: MainPanelViewProps) => {
  const labels = usePaymentLabels();
  const { height } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  const input = useRef<AmountInputHandle>(null);
  const { payment } = colorScheme.commonColors;
  const { color } = payment.fg;
  const keyboardHeight = MAIN_KEYBOARD_HEIGHT + bottom;
  const bodyHeight = height - getMainHeaderHeight(top) - keyboardHeight;
  const isCramped = showCurrencySelector && bodyHeight < LOWEST_ROOMY_BODY;
  const typeKey = (key: string) => input.current?.keyInput(key);

  return (
    <View
      testID={PaymentSharedPanels.MAIN}
      pointerEvents={isActive ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { backgroundColor: payment.bg.color }]}
    >
      <MainPanelHeader
        sceneTitle={labels.sceneTitle}
        title={title}
        showTitle={showTitle}
        amountText={amountText}
        showAmount={!isActive}
      />
      <TransitionFade
        show={isActive}
        style={[styles.body, { height: bodyHeight }, isCramped && styles.crampedBody]}
      >
        <View style={[styles.amount, isCramped && styles.crampedAmount]}>
          <AmountInput
            ref={input}
            amount={amount}
            onValueChange={onValueChangeHandler}
            currencyCode={currencyCode}
            currencySymbol={currencySymbol}
            headerTitle={labels.amount}
            color={color}
            colorLabel={color}
            deleteButtonColor={color}
            deleteButtonBackgroundColor={payment.fg.shade2}
          />
        </View>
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
        <TransitionFade show={isActive && showCurrencySelector} delayIn={400}>
          {showCurrencySelector && (
            <SelectButton
              title={currencyCode}
              testID={testIds.selectCurrency}
              colorPairBrandVariation={payment}
              bgVariationKey="variation1"
              onPress={onCurrencyButtonPressHandler}
            />
          )}
        </TransitionFade>
        <View style={isCramped ? styles.crampedTabs : styles.tabs} />
      </TransitionFade>
      <View {...useHiddenLayer(!isActive)} style={{ height: keyboardHeight }}>
        <NumKeyboard
          show
          color={color}
          onNumKeyPress={typeKey}
          renderLeftKeyButton={() => <KeyButtonPunctuation color={color} onPress={typeKey} />}
          renderRightKeyButton={() => (
            <KeyButtonText
              text={labels.nextButtonTitle}
              testID={testIds.next}
              color={color}
              disabled={isNextDisabled}
              onPress={onNextButtonPress}
            />
          )}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'space-evenly' },
  // What is too high reaches up into the header, where there is room, and not under the tabs.
  crampedBody: { justifyContent: 'flex-end' },
  amount: { alignSelf: 'stretch' },
  // The currency moves up to where the amount has room for a warning, which is never shown here.
  crampedAmount: { marginBottom: -46 },
  tabs: { height: PAYMENT_TAB_BUTTON_HEIGHT },
  crampedTabs: { height: PAYMENT_TAB_BUTTON_HEIGHT + 20 },
});
