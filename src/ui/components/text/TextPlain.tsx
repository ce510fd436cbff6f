/*
 * Scales the requested font size by the width of the display, then leaves the drawing to TextComp.
 */
import { memo } from 'react';
import { PixelRatio } from 'react-native';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { TextComp, type TextCompProps } from './TextComp';

export type TextPlainProps = TextCompProps;

/**
 * A width of 320 gives about 0.853, so size 16 becomes about 13.65 before rounding; from 375 up
 * the factor stays 1.
 */
const widthScale = Math.min(displayWidth, 375) / 375;

/** Running text: it shrinks on narrow screens. */
export const TextPlain = memo(({ fontSize = 16, ...textProps }: TextPlainProps) => (
  <TextComp {...textProps} fontSize={PixelRatio.roundToNearestPixel(fontSize * widthScale)} />
));
