import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { BOLD_INPUT_HEIGHT, boldInputShadow } from './boldInputStyle';
import { StepButton } from './StepButton';

export type BoldInputStepperColors = {
  backgroundColor?: string;
  leftButtonBackgroundColor?: string;
  rightButtonBackgroundColor?: string;
};

type Props = BoldInputStepperColors & {
  children?: ReactNode;
  onLeftPress: () => void;
  onRightPress: () => void;
  leftIconName: IconN80Name;
  rightIconName: IconN80Name;
  leftAccessibilityLabel?: string;
  rightAccessibilityLabel?: string;
  color?: string;
  disabledLeft?: boolean;
  disabledRight?: boolean;
  hideButtons?: boolean;
};

/** A large pill with a value between two buttons that change it. */
export const BoldInputStepper = ({
  children,
  onLeftPress,
  onRightPress,
  leftIconName,
  rightIconName,
  leftAccessibilityLabel,
  rightAccessibilityLabel,
  color,
  backgroundColor,
  leftButtonBackgroundColor,
  rightButtonBackgroundColor,
  disabledLeft,
  disabledRight,
  hideButtons,
}: Props) => (
  <View style={[styles.pill, boldInputShadow, { backgroundColor }]}>
    <StepButton
      onPress={onLeftPress}
      iconName={leftIconName}
      accessibilityLabel={leftAccessibilityLabel}
      color={color}
      backgroundColor={leftButtonBackgroundColor}
      disabled={disabledLeft}
      hide={hideButtons}
    />
    <View style={styles.value}>{children}</View>
    <StepButton
      onPress={onRightPress}
      iconName={rightIconName}
      accessibilityLabel={rightAccessibilityLabel}
      color={color}
      backgroundColor={rightButtonBackgroundColor}
      disabled={disabledRight}
      hide={hideButtons}
    />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    height: BOLD_INPUT_HEIGHT,
    borderRadius: BOLD_INPUT_HEIGHT / 2,
  },
  value: { flex: 1, minWidth: 0 },
});
