/*
 * Draws a text from a small set of props, which it turns into one style for a React Native text.
 * It first asks noRenderCheck whether to draw at all, then picks the component to draw with. Props
 * it does not name itself, such as numberOfLines, go on to that component.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { FittingText } from '~/platform/fittingText/FittingText';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type FontWeight, getFontWeight } from './fonts';
import { type NoRenderRule, noRenderCheck } from './noRenderCheck';

export type TextCompProps = Omit<TextProps, 'children'> & {
  text?: ReactNode;
  fontWeight?: FontWeight;
  fontSize?: number;
  color?: TextStyle['color'];
  uppercase?: boolean;
  defaultTextAlign?: TextStyle['textAlign'];
  /** Keeps a distance to the next line of a list. */
  lineItem?: boolean;
  noRenderRule?: NoRenderRule;
  textRef?: Ref<ComponentRef<typeof Text>>;
};

/** A text in exactly the size it is given. */
export const TextComp = ({
  text,
  fontWeight,
  fontSize = 16,
  color = colorScheme.foregroundColors.dark.color,
  uppercase,
  defaultTextAlign,
  lineItem,
  noRenderRule,
  style,
  textRef,
  ...textProps
}: TextCompProps) => {
  // Without a rule the check is false, so a missing text still gets its element and its margin.
  if (noRenderCheck(noRenderRule, text)) {
    return null;
  }
  // Both components take the same props, adjustsFontSizeToFit included, because it stays in
  // textProps.
  const PlainText = textProps.adjustsFontSizeToFit ? FittingText : Text;
  // Role and font scaling stand before the spread, so a caller can override them. Later entries of
  // the style array win, so a caller's style beats fontSize and color.
  return (
    <PlainText
      accessibilityRole="text"
      allowFontScaling={false}
      {...textProps}
      ref={textRef}
      style={[
        { fontFamily: getFontWeight(fontWeight), fontSize, color },
        defaultTextAlign && { textAlign: defaultTextAlign },
        uppercase && { textTransform: 'uppercase' },
        lineItem && { marginBottom: 4 },
        style,
      ]}
    >
      {text}
    </PlainText>
  );
};
