/*
 * Shows a receipt in two animated steps: one button fades a container in, and a second button
 * inside it slides the receipt up from below. Each button flips a React boolean, an effect turns
 * that boolean into an animation on a shared value between 0 and 1, and an animated style maps the
 * value to opacity or vertical offset. Both parts stay mounted throughout; only their styles
 * change.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { ReceiptContainer } from '~/ui/components/receipt/ReceiptContainer';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { descriptionSamples } from '~/ui-catalog/kit/descriptionSamples';

export const UICatalogReceipt = () => {
  const [isContainerShown, setIsContainerShown] = useState(false);
  const [isReceiptShown, setIsReceiptShown] = useState(false);
  const container = useSharedValue(0);
  const receipt = useSharedValue(0);

  useEffect(() => {
    container.set(withTiming(isContainerShown ? 1 : 0, { duration: 500 }));
  }, [container, isContainerShown]);
  // Runs again when the flag flips, so a press during the movement sends the spring toward the
  // other end from wherever the value then is.
  useEffect(() => {
    receipt.set(withSpring(isReceiptShown ? 1 : 0, springConfig({ damping: 500 })));
  }, [receipt, isReceiptShown]);

  const containerStyle = useAnimatedStyle(() => ({ opacity: container.get() }));
  // The offset is the part of the screen height still to travel: with displayHeight 800, a value
  // of 0 gives 800, 0.25 gives 600 and 1 gives 0, the resting place.
  const receiptStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: displayHeight * (1 - receipt.get()) }],
  }));
  return (
    <SceneBackground navHeaderTop>
      <ButtonShy title="Show container" onPress={() => setIsContainerShown(!isContainerShown)} />
      <Animated.View
        style={[
          styles.container,
          { backgroundColor: colorScheme.brandColors.brand3.bg.color },
          containerStyle,
        ]}
      >
        <ButtonShy title="Show Receipt" onPress={() => setIsReceiptShown(!isReceiptShown)} />
        <Animated.View style={[styles.receipt, receiptStyle]}>
          <ScrollView>
            <ReceiptContainer>
              <Receipt
                title="Fast overførsel"
                subtitle="12.345,00 kr."
                badgeIcon="coinsCircleArrow"
                details={descriptionSamples}
              />
            </ReceiptContainer>
          </ScrollView>
        </Animated.View>
      </Animated.View>
    </SceneBackground>
  );
};

/**
 * The hidden overflow clips the receipt while its offset places it below the container.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', top: 40, left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  receipt: { flex: 1 },
});
