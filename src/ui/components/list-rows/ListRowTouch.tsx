import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { ListRow, type ListRowProps } from './ListRow';

export type ListRowTouchProps = Omit<ListRowProps, 'pressed'> & {
  onPress?: () => unknown;
  testID?: string;
};

/** A row that is pressed as a whole. Without `onPress` it is at rest, but not dimmed. */
export const ListRowTouch = ({
  onPress,
  testID,
  disabled = false,
  accessibilityLabel,
  accessibilityHint,
  accessibilityValue,
  ...rowProps
}: ListRowTouchProps) => {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...{ accessibilityLabel, accessibilityHint, accessibilityValue, testID }}
      activeOpacity={1}
      disabled={disabled || !onPress}
      onPress={() => onPress?.()}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <ListRow {...rowProps} disabled={disabled} pressed={isPressed} />
    </TouchableOpacity>
  );
};
