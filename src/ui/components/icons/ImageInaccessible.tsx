import type { ComponentProps } from 'react';
import { Animated, Image, type ImageProps } from 'react-native';

const hidden = { accessible: false, 'aria-hidden': true } as const;

const ImageInaccessibleAnimated = (props: ComponentProps<typeof Animated.Image>) => (
  <Animated.Image {...props} {...hidden} />
);

/** A picture that screen readers skip, whatever its caller says. */
export const ImageInaccessible = (props: ImageProps) => <Image {...props} {...hidden} />;

ImageInaccessible.Animated = ImageInaccessibleAnimated;
