import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { Slit } from '~/ui/components/receipt/Slit';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export type ReceiptDescription = {
  title: string;
  message: string;
  details?: readonly { term: string; detail: string }[];
};

type Props = {
  /** How far the receipt has come out, from 0 to 1. */
  animatedValue: SharedValue<number>;
  receiptDescription?: ReceiptDescription;
};

/** Confirms an order, on a card that comes out of a slit. */
export const SecurityTradeReceipt = ({ animatedValue, receiptDescription }: Props) => {
  const { mutedColors, commonColors } = colorScheme;
  const { title, message, details = [] } = receiptDescription ?? {};
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: -displayHeight * (1 - animatedValue.get()) }],
  }));
  const holeColor = { backgroundColor: commonColors.investment.bg.color };
  return (
    <View style={styles.area}>
      <Animated.View
        style={[styles.card, { backgroundColor: mutedColors.mute1.bg.color }, position]}
      >
        <View style={styles.upper}>
          <BadgeIcon icon80Name="investment" />
          <TextBrand
            text={title}
            fontSizeName="rabbit"
            color={mutedColors.mute1.fg.color}
            style={styles.title}
          />
        </View>
        <View style={[styles.lower, { backgroundColor: mutedColors.mute2.bg.color }]}>
          <TextPlain text={message} fontSize={14} style={styles.message} />
          <DescriptionRows details={details} />
          <View style={[styles.hole, styles.leftHole, holeColor]} />
          <View style={[styles.hole, styles.rightHole, holeColor]} />
        </View>
      </Animated.View>
      <View style={styles.slit}>
        <Slit animatedValue={animatedValue} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', paddingHorizontal: 30 },
  card: {
    marginTop: 6,
    ...createDropShadow({
      shadowColor: colorScheme.staticColors.black.color,
      shadowOffset: { width: 0, height: 4 },
      shadowRadius: 5,
      shadowOpacity: 0.2,
    }),
  },
  upper: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 30 },
  title: { marginTop: 15 },
  lower: { padding: 20 },
  message: { textAlign: 'center', marginVertical: 10 },
  hole: { position: 'absolute', top: -8, width: 16, height: 16, borderRadius: 8 },
  leftHole: { left: -10 },
  rightHole: { right: -10 },
  slit: { position: 'absolute', top: 0, left: 20, right: 20 },
});
