import type { ComponentRef, RefObject } from 'react';
import { Pressable, StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { growingWithText, withoutOutline } from '~/ui/components/form/text-input/browserInputStyle';
import { StdFontFamily } from '~/ui/components/text/fonts';
import { TextComp } from '~/ui/components/text/TextComp';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CurrencyCodeDescription } from './CurrencyCodeDescription';
import { CurrencyCodeSelector } from './CurrencyCodeSelector';
import { getFontSize } from './getFontSize';
import { sideStyles } from './sideStyles';
import { useExpectedCurrencyLabels } from './useExpectedCurrencyLabels';

type Props = {
  inputRef: RefObject<ComponentRef<typeof TextInput> | null>;
  currencyCode: string;
  amountText: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  /** Without it the currency can't be changed. */
  onCurrencyPress?: () => void;
  testID?: string;
};

const MAXIMUM_LENGTH = 11;

/** The upper half: what is converted. */
export const AmountSide = ({
  inputRef,
  currencyCode,
  amountText,
  placeholder,
  onChangeText,
  onCurrencyPress,
  testID,
}: Props) => {
  const { currencyLabel } = useExpectedCurrencyLabels(currencyCode);
  const { color } = colorScheme.foregroundColors.dark;
  const fontSize = getFontSize(amountText);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => inputRef.current?.focus()}
      style={[sideStyles.side, styles.upperSide]}
    >
      <View style={sideStyles.selector}>
        <CurrencyCodeSelector
          currencyCode={currencyCode}
          disabled={!onCurrencyPress}
          onCurrencyCodeChangeHandler={() => onCurrencyPress?.()}
        />
      </View>
      <View style={sideStyles.content}>
        <View style={styles.amount}>
          <TextInput
            allowFontScaling={false}
            ref={inputRef}
            accessibilityLabel={currencyLabel}
            value={amountText}
            // Browsers take any character.
            onChangeText={(text) => onChangeText(text.replace(/[^\d.,]/g, ''))}
            placeholder={placeholder}
            placeholderTextColor={colorScheme.foregroundColors.dark.shade5}
            keyboardType="decimal-pad"
            maxLength={MAXIMUM_LENGTH}
            testID={testID}
            style={[styles.input, { fontSize, color }]}
          />
          <TouchableOpacity
            accessible={false}
            activeOpacity={ACTIVE_OPACITY}
            disabled={!onCurrencyPress}
            onPress={onCurrencyPress}
            style={styles.code}
          >
            <TextComp text={currencyCode} fontSize={fontSize} fontWeight="black" />
          </TouchableOpacity>
        </View>
        <CurrencyCodeDescription currencyCode={currencyCode} />
      </View>
      <View style={sideStyles.balance} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  upperSide: { flex: 4, backgroundColor: colorScheme.staticColors.white.color },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  input: {
    ...withoutOutline,
    ...growingWithText,
    flexShrink: 1,
    minWidth: 20,
    padding: 0,
    textAlign: 'right',
    fontFamily: StdFontFamily.BLACK,
  },
  code: { minWidth: 65, paddingLeft: 8 },
});
