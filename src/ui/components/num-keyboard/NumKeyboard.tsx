import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { numKeyBoardTestIds } from '~/core/functionalTestIds';
import { clipped } from '~/ui/components/layout/clipped';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { KeyButtonPlaceholder } from './KeyButton';
import { NumKeyButton } from './NumKeyButton';
import { NUM_KEY_HEIGHT, NUM_KEYBOARD_HEIGHT } from './numKeyboardSizes';
import { useDigitPress } from './useDigitPress';
import { useShowHideAnimation } from './useShowHideAnimation';

type Props = {
  onNumKeyPress: (digit: string) => void;
  /** The key beside the 0, if there is one. */
  renderLeftKeyButton?: () => ReactNode;
  renderRightKeyButton?: () => ReactNode;
  disabled?: boolean;
  show: boolean;
  color?: string;
};

const upperRows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
] as const;

type Digit = (typeof upperRows)[number][number] | '0';

type SpecialKeyProps = { render?: () => ReactNode; disabled: boolean };

const SpecialKey = ({ render, disabled }: SpecialKeyProps) =>
  render ? (
    <View style={styles.key} pointerEvents={disabled ? 'none' : 'auto'}>
      {render()}
    </View>
  ) : (
    <KeyButtonPlaceholder height={NUM_KEY_HEIGHT} />
  );

/** The app's own keyboard for numbers. It only tells what was pressed. */
export const NumKeyboard = ({
  onNumKeyPress,
  renderLeftKeyButton,
  renderRightKeyButton,
  disabled = false,
  show,
  color,
}: Props) => {
  const translateY = useShowHideAnimation(show);
  const pressDigit = useDigitPress(onNumKeyPress);

  const renderDigit = (digit: Digit) => (
    <View key={digit} style={styles.key}>
      <NumKeyButton
        value={digit}
        onPress={pressDigit}
        height={NUM_KEY_HEIGHT}
        disabled={disabled}
        color={color}
        testID={numKeyBoardTestIds[`key${digit}`]}
      />
    </View>
  );

  return (
    <View style={styles.frame} {...useHiddenLayer(!show)}>
      <Animated.View style={[styles.block, { transform: [{ translateY }] }]}>
        {upperRows.map((digits) => (
          <View key={digits[0]} style={styles.row}>
            {digits.map(renderDigit)}
          </View>
        ))}
        <View style={styles.row}>
          <SpecialKey render={renderLeftKeyButton} disabled={disabled} />
          {renderDigit('0')}
          <SpecialKey render={renderRightKeyButton} disabled={disabled} />
        </View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { height: NUM_KEYBOARD_HEIGHT, alignSelf: 'stretch', overflow: clipped },
  block: { paddingTop: 16, paddingBottom: 26, paddingHorizontal: 36 },
  row: { flexDirection: 'row' },
  key: { width: '33.333%', height: NUM_KEY_HEIGHT },
});
