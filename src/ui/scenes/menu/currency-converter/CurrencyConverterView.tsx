import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AmountSide } from './AmountSide';
import { ResultSide } from './ResultSide';
import { SwapButton } from './SwapButton';
import { type ConversionOptions, useConversion } from './useConversion';

type Props = ConversionOptions & {
  /** Whether this is the visible tab. */
  selected?: boolean;
  currencySelectorTestID?: string;
  convertButtonTestID?: string;
  currencyInputTestID?: string;
};

/** For the keyboard, which is open most of the time. */
const MINIMUM_SPACE_BELOW = 200;

type Focusable = { focus: (options?: { preventScroll: boolean }) => void };

/** Converts between the national currency and another one. */
export const CurrencyConverterView = ({
  selected = true,
  currencySelectorTestID,
  convertButtonTestID,
  currencyInputTestID,
  ...options
}: Props) => {
  const { from, to, isFixed, isLoading, amountText, setAmountText, result, swap, chooseCurrency } =
    useConversion(options);
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const isShown = useIsFocused() && selected;

  useEffect(() => {
    if (isShown) {
      // The screen may still be on its way, and a browser would scroll to the field.
      (inputRef.current as Focusable | null)?.focus({ preventScroll: true });
    } else {
      inputRef.current?.blur();
    }
  }, [isShown]);

  return (
    <KeyboardAnimation
      render={({ keyboardEndHeight }) => (
        <View
          style={[
            styles.view,
            {
              paddingBottom: Math.max(MINIMUM_SPACE_BELOW, keyboardEndHeight),
              backgroundColor: colorScheme.mutedColors.mute1.bg.color,
            },
          ]}
        >
          <View style={styles.sides}>
            <AmountSide
              inputRef={inputRef}
              currencyCode={from}
              amountText={amountText}
              placeholder={options.defaultAmount}
              onChangeText={setAmountText}
              onCurrencyPress={isFixed ? undefined : chooseCurrency}
              testID={currencyInputTestID}
            />
            <ResultSide
              currencyCode={to}
              result={result}
              isLoading={isLoading}
              onCurrencyPress={isFixed ? chooseCurrency : undefined}
              selectorTestID={currencySelectorTestID}
            />
            <SwapButton onPress={swap} testID={convertButtonTestID} />
          </View>
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  view: { flex: 1 },
  sides: { flex: 1 },
});
