/*
 * Shows the answer after a bill has been sent, as a card with a title, an optional body and
 * buttons. One shared value fades the card in and lets it drop into place. Two spacers around the
 * card settle its height on the screen.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { notEmpty } from '~/base/helpers/values';
import type { IconN112Name } from '~/ui/components/icons/IconMapN112';
import { Spot } from '~/ui/components/spot/Spot';
import { SpotContentLarge } from '~/ui/components/spot/SpotContentLarge';
import { SpotContentTitleIcon } from '~/ui/components/spot/SpotContentTitleIcon';

/**
 * Negative, so the card starts above its place and comes down: at a value of 0.5 it is still 30
 * points too high.
 */
const ENTER_DISTANCE = -60;

type Props = {
  responseAnimation: SharedValue<number>;
  icon: IconN112Name;
  cardTitle: string;
  /**
   * Without a body the card takes the layout of title and icon, and showIcon is then not
   * consulted.
   */
  cardBody?: string;
  cardStyle?: StyleProp<ViewStyle>;
  buttons: ComponentProps<typeof Spot>['buttons'];
  /** Whether there is room for a picture above the texts. */
  showIcon: boolean;
};

/** What the bank has received, and what the customer can do next. */
export const PaymentSaveCard = ({
  responseAnimation,
  icon,
  cardTitle,
  cardBody,
  cardStyle,
  buttons,
  showIcon,
}: Props) => {
  const entering = useAnimatedStyle(() => ({
    opacity: responseAnimation.get(),
    transform: [{ translateY: ENTER_DISTANCE * (1 - responseAnimation.get()) }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.layer, entering]}>
      <View style={styles.above} />
      <Spot
        buttons={buttons}
        style={cardStyle}
        renderContent={() =>
          notEmpty(cardBody) ? (
            <SpotContentLarge title={cardTitle} body={cardBody} icon={icon} showIcon={showIcon} />
          ) : (
            <SpotContentTitleIcon title={cardTitle} icon={icon} />
          )
        }
      />
      <View style={styles.below} />
    </Animated.View>
  );
};

/**
 * The spacers share the free height 1 to 4, so a fifth of it lies above the card. With 500 points
 * left over, that is 100 above and 400 below.
 */
const styles = StyleSheet.create({
  layer: { paddingBottom: '10%' },
  above: { flex: 1 },
  below: { flex: 4 },
});
