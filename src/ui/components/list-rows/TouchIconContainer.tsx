/*
 * Gives icons at the right end of a row a common column and an optional press. Screen readers and
 * the keyboard skip the container, so the row counts as one element. With no `onPress` the
 * touchable is disabled and leaves the tap to the touchable around it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { styling } from '~/ui/components/layout/styling';

type Props = {
  children?: ReactNode;
  testID?: string;
  insideBox?: boolean;
  onPress?: () => unknown;
  disableOnPress?: boolean;
};

/** The icon at a row's right end. Without a press of its own, a tap on it is a tap on the row. */
export const TouchIconContainer = ({
  children,
  testID,
  insideBox = false,
  onPress,
  disableOnPress = false,
}: Props) => (
  <TouchableOpacity
    accessible={false}
    focusable={false}
    activeOpacity={ACTIVE_OPACITY}
    disabled={disableOnPress || !onPress}
    onPress={() => onPress?.()}
    testID={testID}
    style={[
      styles.container,
      { paddingRight: insideBox ? 20 : styling.listItem.paddingHorizontal },
    ]}
  >
    <View style={styles.slot}>{children}</View>
  </TouchableOpacity>
);

export const TouchIcon = ({ iconName, color }: { iconName: IconN80Name; color?: string }) => (
  <Icon80 name={iconName} color={color} />
);

/**
 * The slot is 20 wide even when it is empty, so a row keeps its layout when an icon goes. In a box
 * the column takes 14 + 20 + 20 = 54.
 */
const styles = StyleSheet.create({
  container: { justifyContent: 'center', paddingLeft: 14 },
  slot: { width: 20 },
});
