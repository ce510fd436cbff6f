import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIos } from '~/base/config/deviceInfo';
import { displayWidth } from '~/ui/components/layout/displaySize';
import type { FontWeight } from '~/ui/components/text/fonts';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { getSupertitleFontSize, getTextPaddingTop } from './accountHeaderMotion';

export type HeaderTextProps = {
  /** The offset that the header follows. */
  animatedTranslateY: SharedValue<number>;
  colorPairBrandVariation: ColorPairBrandVariation;
  headerHeightExtended: number;
  headerHeight: number;
  /** The first line. */
  supertitle: string;
};

type HeaderMotion = {
  blockShift: number;
  brandFontOpacity: number;
  plainFontOpacity: number;
  detailOpacity: number;
  detailScale: number;
  supertitleScale: number;
  titleScale: number;
  titleShift: number;
  lastLineShift: number;
};

/** Lines read it, and only `get` lets them take the motion of every kind of header. */
type Followed<Motion> = Pick<SharedValue<Motion>, 'get'>;

export const useHeaderTextPaddingTop = (supertitle: string) => {
  const { top } = useSafeAreaInsets();
  return getTextPaddingTop(isIos() ? top : top + 6, getSupertitleFontSize(supertitle));
};

type ShrinkingLineProps = {
  motion: Followed<HeaderMotion>;
  scale: 'supertitleScale' | 'titleScale';
  shift?: 'titleShift';
  /** The same text in both fonts; the second one takes the place of the first. */
  large: ReactNode;
  small: ReactNode;
};

export const ShrinkingLine = ({ motion, scale, shift, large, small }: ShrinkingLineProps) => {
  const lineStyle = useAnimatedStyle(() => {
    const values = motion.get();
    return { transform: [{ scale: values[scale] }, { translateY: shift ? values[shift] : 0 }] };
  });
  const largeStyle = useAnimatedStyle(() => ({ opacity: motion.get().brandFontOpacity }));
  const smallStyle = useAnimatedStyle(() => ({ opacity: motion.get().plainFontOpacity }));
  return (
    <Animated.View style={lineStyle}>
      <Animated.View style={largeStyle}>{large}</Animated.View>
      <Animated.View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        accessibilityElementsHidden
        style={[StyleSheet.absoluteFill, styles.center, smallStyle]}
      >
        {small}
      </Animated.View>
    </Animated.View>
  );
};

type FadingLineProps = {
  motion: Followed<HeaderMotion & { numberShift?: number }>;
  shift: 'numberShift' | 'lastLineShift';
  children: ReactNode;
};

/** Is gone after a fifth of the way. */
export const FadingLine = ({ motion, shift, children }: FadingLineProps) => {
  const style = useAnimatedStyle(() => {
    const values = motion.get();
    return {
      opacity: values.detailOpacity,
      transform: [{ translateY: values[shift] ?? 0 }, { scale: values.detailScale }],
    };
  });
  return <Animated.View style={style}>{children}</Animated.View>;
};

type BlockProps = Omit<HeaderTextProps, 'animatedTranslateY' | 'headerHeight'> & {
  motion: Followed<HeaderMotion>;
  paddingTop: number;
  testID?: string;
  /** What the first line leaves free on both sides: it may stand between buttons. */
  sideSpace: number;
  /** Of the first line, once it has shrunk. */
  smallFontWeight?: FontWeight;
  children: ReactNode;
};

/** The lines in the header of an account: the first one, and those that each kind of header adds. */
export const HeaderTextBlock = ({
  motion,
  colorPairBrandVariation,
  headerHeightExtended,
  supertitle,
  paddingTop,
  testID,
  sideSpace,
  smallFontWeight,
  children,
}: BlockProps) => {
  const { color } = colorPairBrandVariation.fg;
  const fontSize = getSupertitleFontSize(supertitle);
  const blockStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: motion.get().blockShift }],
  }));
  return (
    <Animated.View style={[styles.block, { height: headerHeightExtended, paddingTop }, blockStyle]}>
      <ShrinkingLine
        motion={motion}
        scale="supertitleScale"
        large={
          <View
            style={{
              maxWidth: displayWidth - 2 * sideSpace,
              paddingBottom: 3 + (20 - fontSize) / 2,
            }}
          >
            <TextBrand
              testID={testID}
              text={supertitle}
              fontSizeName="rabbit"
              color={color}
              numberOfLines={1}
              style={{ fontSize, lineHeight: fontSize + 2 }}
            />
          </View>
        }
        small={
          <TextPlain
            text={supertitle}
            fontSize={fontSize}
            fontWeight={smallFontWeight}
            color={color}
            numberOfLines={1}
          />
        }
      />
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', pointerEvents: 'none' },
  center: { alignItems: 'center' },
});
