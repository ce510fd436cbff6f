import { useState } from 'react';
import { Animated, type ImageProps, Platform, StyleSheet, View } from 'react-native';
import { displayWidth } from '~/ui/components/layout/displaySize';
import type { OnboardingSlide as Slide } from '~/ui/scenes/first-visit/shared/onboardingReducer';
import { aspectRatioFit } from './aspectRatioFit';

/** Appears softly once it is loaded. */
export const ShyImage = ({ onLoad, style, ...imageProps }: ImageProps) => {
  const [opacity] = useState(() => new Animated.Value(0));
  return (
    <Animated.Image
      {...imageProps}
      style={[style, { opacity }]}
      onLoad={(event) => {
        onLoad?.(event);
        Animated.timing(opacity, {
          toValue: 1,
          duration: 300,
          useNativeDriver: Platform.OS !== 'web',
        }).start();
      }}
    />
  );
};

type Props = {
  item: Slide;
  index: number;
  /** What there is for the picture. */
  height: number;
};

const designSize = { width: 416, height: 850 };

export const OnboardingSlide = ({ item, height }: Props) => (
  <View style={styles.slide}>
    <ShyImage
      source={{ uri: item.image }}
      style={aspectRatioFit(designSize.width, designSize.height, displayWidth, height)}
      accessible
      accessibilityRole="image"
      accessibilityLabel={item.accessibilityLabel}
    />
  </View>
);

const styles = StyleSheet.create({ slide: { alignItems: 'center' } });
