import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { TabBarIcon } from './TabBarIcon';

type IconProps = ComponentProps<typeof TabBarIcon>;
type PressableProps = ComponentProps<typeof Pressable>;

type Props = IconProps &
  Pick<
    PressableProps,
    'accessible' | 'accessibilityLabel' | 'testID' | 'onPress' | 'onLongPress'
  > & {
    height?: number;
  };

/** One tab of a tab bar. */
export const TabBarButton = ({
  accessible,
  accessibilityLabel,
  testID,
  onPress,
  onLongPress,
  height,
  ...iconProps
}: Props) => (
  <Pressable
    accessible={accessible}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    {...toAriaState({ selected: iconProps.focused })}
    testID={testID}
    onPress={onPress}
    onLongPress={onLongPress}
    style={[styles.tab, { height }]}
  >
    <TabBarIcon {...iconProps} />
  </Pressable>
);

const styles = StyleSheet.create({ tab: { flex: 1, alignItems: 'center' } });
