import { BrandFontDev, type BrandFontName, BrandFonts } from '~/ui/components/text/fonts';
import type { ColorConfig } from '~/ui/components/theme/ColorConfig';
import { defaultColorConfig } from './builtInColorConfigs';

/** The colours and the font of a theme, as they are exported, imported and offered by the server. */
export type ThemeText = {
  readonly colorConfig: ColorConfig;
  readonly fontConfig: { readonly brandFont: BrandFontName };
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const hasShapeOf = (value: unknown, sample: unknown): boolean =>
  isRecord(sample)
    ? isRecord(value) && Object.keys(sample).every((key) => hasShapeOf(value[key], sample[key]))
    : typeof value === typeof sample;

const brandFonts: readonly unknown[] = Object.values({ ...BrandFonts, ...BrandFontDev });

/** Whether the app can be drawn in it: every group of colours is there, and a font that it has. */
export const isThemeText = (value: unknown): value is ThemeText =>
  isRecord(value) &&
  hasShapeOf(value.colorConfig, defaultColorConfig) &&
  isRecord(value.fontConfig) &&
  brandFonts.includes(value.fontConfig.brandFont);
