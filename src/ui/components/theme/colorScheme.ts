/*
 * Creates the shared colour scheme and derives from it the colours of a screen area, the picture
 * of a tab bar icon and the background of something pressed. The functions read `colorScheme` when
 * they are called, so a call after `updateColorConfig` gives the new colours. A `ThemeColorSet`
 * handed out before keeps its old strings, so callers have to ask again.
 */
import { isDev } from '~/base/config/deviceInfo';
import { ColorTheme } from '~/core/navigation/ColorTheme';
import type { TabIconName } from '~/core/navigation/routeNames';
import type { AnimationDocument } from './AnimationDocument';
import { brandConfig } from './brandConfig';
import { ColorConfigScheme } from './ColorConfigScheme';
import { darken, lighten, parseHex, toRgbText } from './colorMath';
import type { ColorPairBrandVariation } from './colorPairs';
import type { ColorSwatchForeground } from './colorSwatches';
import { developmentColorConfig } from './developmentColorConfig';

export const colorScheme = new ColorConfigScheme(
  isDev() ? developmentColorConfig : brandConfig.colorConfig,
);

export type ThemeColorSet = {
  readonly bg: string;
  readonly bg2: string;
  readonly fg: string;
  readonly fgTheme: 'light' | 'dark';
  /** Whether a header on this background casts its shadow. */
  readonly showShadow: boolean;
};

/**
 * Takes `bg2` from the first variation, so it differs slightly from `bg`: #C6DFE2 comes with
 * #bcd5d8 in the development colours. Dark text implies a light background, and that is where the
 * shadow is wanted.
 */
const fromPair = ({ bg, fg }: ColorPairBrandVariation): ThemeColorSet => ({
  bg: bg.color,
  bg2: bg.variation1,
  fg: fg.color,
  fgTheme: fg.theme,
  showShadow: fg.theme === 'dark',
});

/**
 * For backgrounds without variations: `bg2` repeats `bg`.
 */
const fromColors = (bg: string, fg: ColorSwatchForeground): ThemeColorSet => ({
  bg,
  bg2: bg,
  fg: fg.color,
  fgTheme: fg.theme,
  showShadow: fg.theme === 'dark',
});

/**
 * A caller with a `ColorTheme` gets a result without undefined, a caller with any string has to
 * check. The cast on the function makes this promise, so the compiler won't report a theme that
 * lacks a case: a new theme needs one in the switch.
 */
type GetThemeColor = {
  (theme: ColorTheme): ThemeColorSet;
  (theme: string | undefined): ThemeColorSet | undefined;
};

/** The colours of a screen area. */
export const getThemeColor = ((theme: string | undefined) => {
  const { commonColors, mutedColors, staticColors, foregroundColors } = colorScheme;
  switch (theme) {
    case ColorTheme.PRIME:
      return fromPair(commonColors.prime);
    case ColorTheme.DASHBOARD:
      return fromPair(commonColors.dashboard);
    case ColorTheme.INVESTMENT:
      return fromPair(commonColors.investment);
    case ColorTheme.FINANCIAL:
      return fromPair(commonColors.financial);
    case ColorTheme.PAYMENT:
      return fromPair(commonColors.payment);
    case ColorTheme.ACTION_CENTER:
      return fromPair(commonColors.actionCenter);
    case ColorTheme.MUTED:
      // Just the background of the pair is used; the text is the dark foreground whatever `mute1`
      // has as its own.
      return fromColors(mutedColors.mute1.bg.color, foregroundColors.dark);
    case ColorTheme.WHITE:
      return fromColors(staticColors.white.color, foregroundColors.dark);
    case ColorTheme.DARK:
      return fromColors(foregroundColors.dark.color, foregroundColors.light);
  }
}) as GetThemeColor;

/**
 * Themes left out here, such as PRIME and PAYMENT, use the `dashboard` copy.
 */
const tabBarIconVariants: Partial<Record<ColorTheme, 'account' | 'plain'>> = {
  [ColorTheme.FINANCIAL]: 'account',
  [ColorTheme.INVESTMENT]: 'plain',
  [ColorTheme.MUTED]: 'plain',
  [ColorTheme.WHITE]: 'plain',
};

/** An undetermined icon has no picture. */
export const getTabBarIconColor = (
  iconName: TabIconName,
  theme: ColorTheme,
): AnimationDocument | undefined =>
  iconName === 'undetermined'
    ? undefined
    : colorScheme.animations.tabBarIcons[iconName][tabBarIconVariants[theme] ?? 'dashboard'];

/** The background of a colour pair while it is pressed: a little towards its text's opposite. */
export const backgroundPressedColor = <Member extends string = 'color'>(
  {
    bg,
    fg,
  }: {
    /**
     * Ties `member` to the background given: `variation2` compiles for a brand variation but not
     * for a muted swatch, which has no such field.
     */
    readonly bg: Readonly<Record<Member | 'color', string>>;
    readonly fg: { readonly name: string };
  },
  member?: Member,
) => {
  const color = parseHex(bg[member ?? 'color']);
  // Decides by the name, not by the colour value. A foreground with any other name counts as light
  // text.
  const isTextDark = fg.name === colorScheme.foregroundColors.dark.name;
  // For example, #0D7A6A under light text goes from a lightness of about 26 % to about 34 %.
  return toRgbText(isTextDark ? darken(color, 8) : lighten(color, 8));
};
