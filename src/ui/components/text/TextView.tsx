/*
 * Resolves alignment, colour and capitals into one style and one content, then draws them in one
 * of three components. An animated style selects the Animated.Text of Reanimated; otherwise
 * adjustsFontSizeToFit decides between FittingText and Text.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { FittingText } from '~/platform/fittingText/FittingText';

export type TextViewProps = Omit<TextProps, 'children'> & {
  text?: ReactNode;
  color?: TextStyle['color'];
  left?: boolean;
  center?: boolean;
  right?: boolean;
  defaultTextAlign?: TextStyle['textAlign'];
  animatedStyle?: StyleProp<AnimatedStyle<TextStyle>>;
  uppercase?: boolean;
  textRef?: Ref<ComponentRef<typeof Text>>;
};

/** The text that headings are drawn with. */
export const TextView = ({
  text,
  color,
  left,
  center,
  right,
  defaultTextAlign = 'left',
  style,
  animatedStyle,
  uppercase,
  textRef,
  ...textProps
}: TextViewProps) => {
  // The first flag that is set wins, in the order center, right, left, and the default counts only
  // when none is set. A textAlign in the caller's style still overrides the result.
  const textAlign =
    (center && 'center') || (right && 'right') || (left && 'left') || defaultTextAlign;
  const textStyle = [{ textAlign }, color !== undefined && { color }, style];
  // Only a string can be put in capitals here; other nodes are drawn unchanged.
  const content = uppercase && typeof text === 'string' ? text.toUpperCase() : text;
  const PlainText = textProps.adjustsFontSizeToFit ? FittingText : Text;

  return animatedStyle ? (
    <Animated.Text allowFontScaling={false} {...textProps} style={[textStyle, animatedStyle]}>
      {content}
    </Animated.Text>
  ) : (
    <PlainText allowFontScaling={false} {...textProps} ref={textRef} style={textStyle}>
      {content}
    </PlainText>
  );
};
