import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getHeaderMotion } from './headerMotion';
import { ACCOUNT_HEADER_HEIGHT } from './overviewMeasures';

type Props = {
  title: string;
  /** Without it there is nothing to sort. */
  onSortPress?: () => void;
  sortLabel: string;
  onCreateAccountPress: () => void;
  createAccountLabel: string;
  enabledCreateAccount: boolean;
  /** The list's offset. */
  scrollSharedValue: SharedValue<number>;
};

/** The first row of the overview. It gives way to the spinner while the list is pulled. */
export const AccountHeader = ({
  title,
  onSortPress,
  sortLabel,
  onCreateAccountPress,
  createAccountLabel,
  enabledCreateAccount,
  scrollSharedValue,
}: Props) => {
  const motion = useAnimatedStyle(() => {
    const { translateY, opacity } = getHeaderMotion(scrollSharedValue.get());
    return { opacity, transform: [{ translateY }] };
  });
  return (
    <Animated.View
      style={[styles.header, { borderColor: colorScheme.mutedColors.mute1.fg.shade1 }, motion]}
    >
      <TextPlain
        accessibilityRole="header"
        text={title}
        fontSize={13}
        fontWeight="bold"
        style={styles.title}
      />
      {onSortPress && (
        <IconN80Button
          name="arrowAwayVertical"
          accessibilityLabel={sortLabel}
          onPress={onSortPress}
          style={styles.button}
        />
      )}
      {enabledCreateAccount && (
        <IconN80Button
          name="plus"
          accessibilityLabel={createAccountLabel}
          onPress={onCreateAccountPress}
          style={styles.button}
        />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: {
    height: ACCOUNT_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: styling.listItem.paddingHorizontal,
    borderBottomWidth: 1,
  },
  title: { flex: 1 },
  button: { width: 40 },
});
