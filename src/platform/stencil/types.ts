import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export type StencilProps = {
  /** A packaged picture of one colour on a transparent ground. */
  source: ImageSourcePropType;
  /** With the `tintColor` that the picture is drawn in. */
  style?: StyleProp<ImageStyle>;
};
