/*
 * Draws a payment card from plain views over a gradient: chip and contactless sign on top, sixteen
 * dots in four groups, and two bars below. The card's size, top padding and corners scale with
 * `moduleHeight`, whereas the dots and gaps shrink by a fixed step on a low screen.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { LinearGradient } from '~/platform/gradient/LinearGradient';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import chip from '../../../../../../assets/pictures/payment-card/x4chip.png';

/**
 * Serves as React keys for the groups and again for the dots within a group; the names never show.
 */
const FOUR = ['first', 'second', 'third', 'fourth'];

type ChipProps = { tintColor: string; style?: StyleProp<ViewStyle> };

export const CreditCardChip = ({ tintColor, style }: ChipProps) => (
  <View style={style}>
    <Image source={chip} tintColor={tintColor} style={styles.chip} />
  </View>
);

type Props = { moduleHeight: number; textColor?: string; style?: StyleProp<ViewStyle> };

/** The drawing of a card that is nobody's. */
export const CreditCard = ({
  moduleHeight,
  textColor: backgroundColor = colorScheme.commonColors.dashboard.fg.color,
  style,
}: Props) => {
  // The card takes half of the module's height. A `moduleHeight` of 276 gives scale 1 and a card
  // of 220 by 138; 207 gives 0.75 and 165 by 103.5.
  const scale = moduleHeight / 2 / 138;
  // On a screen lower than 600 the dots go from 5 to 3, the bars' height from 3 to 1 and the gaps
  // from 6 to 4. The card also moves down by 30, and the margin below the dots is halved.
  const cut = useSafeAreaFrame().height < 600 ? 2 : 0;
  const { color, variation3 } = colorScheme.commonColors.prime.bg;
  const dot = { width: 5 - cut, height: 5 - cut, backgroundColor };
  const bar = { width: 60 - scale, height: 3 - cut, backgroundColor };
  const gap = { gap: 6 - cut };
  // The caller's `style` comes last, so it can override the scaled sizes.
  return (
    <LinearGradient
      colors={[color, variation3]}
      start={{ x: 0, y: 0 }}
      end={{ x: 0.6, y: 1 }}
      style={[
        {
          width: 220 * scale,
          height: 138 * scale,
          marginTop: cut ? 30 : 0,
          paddingTop: 40 * scale,
          borderRadius: 10 * scale,
        },
        styles.card,
        style,
      ]}
    >
      <View style={styles.top}>
        <CreditCardChip tintColor={backgroundColor} />
        <Icon80 name="contactless" color={backgroundColor} style={styles.contactless} />
      </View>
      <View style={[styles.row, styles.groups, { marginBottom: cut ? 20 : 40 }]}>
        {FOUR.map((group) => (
          <View key={group} style={[styles.row, gap]}>
            {FOUR.map((digit) => (
              <View key={digit} style={[styles.dot, dot]} />
            ))}
          </View>
        ))}
      </View>
      <View style={[styles.row, gap]}>
        <View style={[styles.bar, bar]} />
        <View style={[styles.bar, bar]} />
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  card: { paddingHorizontal: 25, overflow: 'hidden' },
  chip: { width: 30, height: (30 * 23) / 26 },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 20 },
  contactless: { marginTop: 4 },
  row: { flexDirection: 'row' },
  groups: { gap: 10 },
  dot: { borderRadius: 3 },
  bar: { borderRadius: 11 },
});
