import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { StencilProps } from './types';

/**
 * A picture drawn in one colour. Screen readers skip it. The image component would tint it by a
 * filter of its own, with eight elements and three renderings for each icon: a mask takes a quarter
 * of the time.
 */
export const Stencil = ({ source, style }: StencilProps) => {
  const { tintColor, ...layout } = StyleSheet.flatten(style) ?? {};
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : '';
  const mask = {
    backgroundColor: tintColor,
    maskImage: `url("${uri}")`,
    maskPosition: 'center',
    maskRepeat: 'no-repeat',
    maskSize: 'contain',
  };
  // The page's style sheet knows it by that name, for windows with colours of the customer's own.
  const known = { dataSet: { stencil: true } };
  return <View aria-hidden {...known} style={{ ...layout, ...mask } as ViewStyle} />;
};
