import { type ComponentProps, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { springConfig } from '~/ui/components/animation/springConfig';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { useApprovalBarHeight } from '~/ui/components/swipe-approve/approvalBar';
import { NSwipeApprove } from '~/ui/components/swipe-approve/NSwipeApprove';
import type { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';

const barSpring = springConfig({ damping: 20 });

type Props = Pick<
  ComponentProps<typeof NSwipeApprove>,
  'label' | 'buttonLabel' | 'onButtonPress'
> & {
  swipeApproveState: SwipeApproveState;
  show: boolean;
  onSwipeApprove: () => unknown;
  onSwipeSuccessButtonPress: () => unknown;
  onBlockScreenChange: (isBlocked: boolean) => void;
};

/** The bar at the bottom edge with which a payment is approved. */
export const PaymentV2SwipeApprove = ({
  swipeApproveState,
  show,
  onSwipeApprove,
  onSwipeSuccessButtonPress,
  onBlockScreenChange,
  ...controlProps
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const height = useApprovalBarHeight();
  const visibility = useSharedValue(0);

  useEffect(() => {
    visibility.set(withSpring(show ? 1 : 0, barSpring));
  }, [visibility, show]);

  const position = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    transform: [{ translateY: height * (1 - visibility.get()) }],
  }));
  return (
    <Animated.View
      {...useHiddenLayer(!show, 'box-none')}
      style={[styles.bar, { height }, position]}
    >
      <NSwipeApprove
        {...controlProps}
        state={swipeApproveState}
        height={height}
        onSwipeComplete={onSwipeApprove}
        onSuccessPress={onSwipeSuccessButtonPress}
        onBlockUI={onBlockScreenChange}
        isScreenReaderEnabled={isScreenReaderEnabled}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ bar: { position: 'absolute', bottom: 0, left: 0, right: 0 } });
