import { StyleSheet, View } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Marks a private thread. */
export const IconLock = () => (
  <View style={[styles.badge, { backgroundColor: colorScheme.staticColors.black.color }]}>
    <Icon80 name="lockClosed" color={colorScheme.staticColors.white.color} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
