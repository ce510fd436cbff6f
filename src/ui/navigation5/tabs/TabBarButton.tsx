import type { ComponentProps } from 'react';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { TabBarIcon } from './TabBarIcon';

type IconProps = ComponentProps<typeof TabBarIcon>;
type TouchableProps = ComponentProps<typeof TouchableWithoutFeedback>;

type Props = IconProps &
  Pick<
    TouchableProps,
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
  <TouchableWithoutFeedback
    accessible={accessible}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    {...toAriaState({ selected: iconProps.focused })}
    testID={testID}
    onPress={onPress}
    onLongPress={onLongPress}
  >
    <View style={[styles.tab, { height }]}>
      <TabBarIcon {...iconProps} />
    </View>
  </TouchableWithoutFeedback>
);

const styles = StyleSheet.create({ tab: { flex: 1, alignItems: 'center' } });
