import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { springConfig } from '~/ui/components/animation/springConfig';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { useArrivingLayer } from '~/ui/components/layout/useArrivingLayer';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type ReceiptDescription, SecurityTradeReceipt } from './SecurityTradeReceipt';

type Props = {
  swipeApproveState: SwipeApproveState;
  receiptDescription?: ReceiptDescription;
};

/** Covers the form while an order is sent, and shows its receipt. */
export const SecurityTradeReceiptContainer = ({ swipeApproveState, receiptDescription }: Props) => {
  const { labels } = useLabelProvider<'approvedTitle'>(SceneType.SECURITY_TRADE);
  const { height } = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  const isActive =
    swipeApproveState !== SwipeApproveState.SWIPE_IDLE &&
    swipeApproveState !== SwipeApproveState.UNDETERMINED;
  const isSuccess = swipeApproveState === SwipeApproveState.SUCCESS;
  useAnnouncement(isSuccess && receiptDescription?.message);
  // A new form comes out from under the layer, which withdraws at once.
  const layer = useSharedValue(0.5);
  const card = useSharedValue(0);

  useEffect(() => {
    layer.set(withSpring(isActive ? 1 : 0, springConfig()));
  }, [layer, isActive]);
  useEffect(() => {
    card.set(withSpring(isSuccess ? 1 : 0, springConfig({ stiffness: 200, damping: 500 })));
  }, [card, isSuccess]);

  const layerStyle = useAnimatedStyle(() => ({
    opacity: layer.get(),
    transform: [{ translateY: height * (1 - layer.get()) }],
  }));
  const titleStyle = useAnimatedStyle(() => ({ opacity: card.get() }));
  const { bg, fg } = colorScheme.commonColors.investment;
  return (
    <View style={styles.frame} pointerEvents={isActive ? 'auto' : 'none'}>
      <Animated.View
        {...useArrivingLayer(!isSuccess)}
        style={[styles.layer, { paddingTop: top, backgroundColor: bg.color }, layerStyle]}
      >
        <Animated.View style={[styles.header, titleStyle]}>
          <TextBrand text={labels.approvedTitle} fontSizeName="rabbit" color={fg.color} />
        </Animated.View>
        <SecurityTradeReceipt animatedValue={card} receiptDescription={receiptDescription} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  // A browser would scroll to a layer that waits below the screen.
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  layer: { flex: 1 },
  header: { height: NAVIGATION_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
