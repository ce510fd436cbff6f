/*
 * Makes a whole ListRow pressable. The touchable tracks whether a finger is down and passes that
 * on as `pressed`, and ListRow does the fading. Label, hint, value and state go to the touchable
 * and not to the row inside, as the touchable is the button.
 */
import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { toSpokenValue } from '~/ui/components/accessibility/toSpokenValue';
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
  accessibilityState,
  ...rowProps
}: ListRowTouchProps) => {
  // Feeds ListRow's own dimming. `activeOpacity` is 1 below so that the touchable does not fade
  // the row a second time.
  const [isPressed, setIsPressed] = useState(false);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toSpokenValue(accessibilityLabel, accessibilityValue)}
      {...toAriaState(accessibilityState)}
      {...{ accessibilityHint, testID }}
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
