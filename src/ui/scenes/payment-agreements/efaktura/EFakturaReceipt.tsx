import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { showReceipt: boolean; successTitle: string };

/** Fades in over the form when its changes are saved. */
export const EFakturaReceipt = ({ showReceipt, successTitle }: Props) => {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withSpring(showReceipt ? 1 : 0, springConfig({ stiffness: 200, damping: 500 })));
  }, [opacity, showReceipt]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      pointerEvents={showReceipt ? 'auto' : 'none'}
      aria-hidden={!showReceipt}
      style={[styles.panel, { backgroundColor: colorScheme.staticColors.white.color }, fade]}
    >
      <BadgeIcon icon80Name="checkmark" />
      <TextBrand text={successTitle} fontSizeName="rabbit" style={styles.title} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  panel: {
    ...createDropShadow(),
    position: 'absolute',
    top: 20,
    left: 20,
    right: 20,
    height: 300,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
  title: { marginTop: 20 },
});
