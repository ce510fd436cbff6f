import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  ACCOUNT_VIEW_ITEM_HEIGHT,
  ACCOUNT_VIEW_ITEM_SEPARATOR_HEIGHT,
} from '~/ui/views/account-activity/accountViewMeasures';

type Props = {
  headerHeightExtended: number;
  listScrollHeaderTopHeight: number;
  numberOfFuturePaymentItems: number;
  /** The offset of the list. */
  animatedScrollY: SharedValue<number>;
  showFuturePayments: boolean;
};

/** Continues the colour of the future payments behind the header, also while the list is pulled. */
export const FuturePaymentScrollBehindIllusionLayer = ({
  headerHeightExtended,
  listScrollHeaderTopHeight,
  numberOfFuturePaymentItems: count,
  animatedScrollY,
  showFuturePayments,
}: Props) => {
  const followList = useAnimatedStyle(() => ({
    transform: [{ translateY: 1 - animatedScrollY.get() }],
  }));
  if (!showFuturePayments) {
    return null;
  }
  const rowsHeight =
    ACCOUNT_VIEW_ITEM_HEIGHT * count + ACCOUNT_VIEW_ITEM_SEPARATOR_HEIGHT * Math.max(0, count - 1);
  return (
    <Animated.View
      style={[
        styles.layer,
        {
          height: headerHeightExtended + rowsHeight + listScrollHeaderTopHeight,
          backgroundColor: colorScheme.mutedColors.mute1.bg.color,
        },
        followList,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
