import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ACTIVE_OPACITY, ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon480 } from '~/ui/components/icons/Icon480';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CountBadge } from './CountBadge';

type Props = {
  title?: string;
  icon: IconN480Name;
  onPress?: () => unknown;
  disabled?: boolean;
  notificationCounter?: number | string;
  styles?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A square button of menus; two of them fill a row. */
export const SpotContentAction = ({
  title,
  icon,
  onPress,
  disabled = false,
  notificationCounter,
  styles: tileStyle,
  testID,
}: Props) => (
  <View style={[tileStyle, styles.tile, disabled && styles.disabled]}>
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={disabled}
      onPress={useSinglePress(onPress)}
      style={[styles.card, { backgroundColor: colorScheme.staticColors.white.color }]}
      testID={testID}
    >
      <View style={styles.content}>
        <View style={styles.icon}>
          <Icon480 name={icon} />
        </View>
        <View style={styles.title}>
          <TextPlain
            text={title}
            fontSize={13}
            accessibilityRole={undefined}
            style={styles.titleText}
          />
        </View>
      </View>
      <View pointerEvents="none" style={styles.counter}>
        <CountBadge count={Number(notificationCounter) > 10 ? '10+' : notificationCounter} />
      </View>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  tile: {
    width: '50%',
    aspectRatio: 1,
    // On narrow screens the icon would lie on a title of two lines.
    minHeight: 152,
  },
  disabled: { opacity: ACTIVE_OPACITY },
  card: {
    flex: 1,
    margin: 8,
    borderRadius: 12,
    ...createDropShadow(
      {
        shadowColor: 'black',
        shadowOffset: { width: 0, height: 4 },
        shadowRadius: 3,
        shadowOpacity: 0.16,
      },
      { elevation: 2 },
    ),
  },
  content: { flex: 1, marginHorizontal: '10%', marginVertical: '15%' },
  icon: { flex: 3, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  titleText: { textAlign: 'center' },
  counter: { position: 'absolute', top: 8, right: 8 },
});
