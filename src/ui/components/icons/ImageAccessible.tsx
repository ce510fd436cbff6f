import type { ComponentProps } from 'react';
import { Animated, Image, type ImageProps } from 'react-native';

const spoken = { accessible: true, accessibilityRole: 'image' } as const;

const ImageAccessibleAnimated = (props: ComponentProps<typeof Animated.Image>) => (
  <Animated.Image {...props} {...spoken} />
);

/** A picture that screen readers announce by its `accessibilityLabel`. */
export const ImageAccessible = (props: ImageProps) => <Image {...props} {...spoken} />;

ImageAccessible.Animated = ImageAccessibleAnimated;
