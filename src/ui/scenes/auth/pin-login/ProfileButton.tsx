import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { onPress: () => unknown; accessibilityLabel?: string };

export const ProfileButton = ({ onPress, accessibilityLabel }: Props) => (
  <TouchableHighlight
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    underlayColor="transparent"
    onPress={useSinglePress(onPress)}
  >
    <View style={[styles.circle, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
      <Icon80 name="profile" />
    </View>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  circle: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
    ...createDropShadow({ shadowRadius: 3 }, { borderWidth: 1 }),
  },
});
