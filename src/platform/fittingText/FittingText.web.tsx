import { type ComponentRef, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FittingTextProps } from './types';

/** Smaller letters can't be read; the end of the text is left out instead. */
const MINIMUM_SCALE = 0.5;

/** Letters don't get narrower in proportion to their size, so this goes step by step. */
const shrinkToLine = (element: HTMLElement, fontSize: number) => {
  let size = fontSize;
  element.style.fontSize = `${size}px`;
  while (element.scrollWidth > element.clientWidth && size > fontSize * MINIMUM_SCALE) {
    size -= 0.5;
    element.style.fontSize = `${size}px`;
  }
};

/** Browsers can't do this by themselves. */
export const FittingText = ({ ref, ...props }: FittingTextProps) => {
  const textRef = useRef<ComponentRef<typeof Text>>(null);
  useImperativeHandle(ref, () => textRef.current as ComponentRef<typeof Text>);

  const fitLine = () => {
    const element: unknown = textRef.current;
    const { fontSize } = StyleSheet.flatten(props.style) ?? {};
    if (element instanceof HTMLElement && fontSize) {
      shrinkToLine(element, fontSize);
    }
  };
  useLayoutEffect(fitLine);
  return <Text {...props} ref={textRef} onLayout={fitLine} />;
};
