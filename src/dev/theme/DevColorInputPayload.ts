import type { BrandColorKey, ColorConfig } from '~/ui/components/theme/ColorConfig';

export const DevColorInputView = {
  FOREGROUND: 'Foreground',
  BRAND: 'Brand',
  SPOT: 'Spot',
  MUTED: 'Muted',
  ACTION: 'Action',
  BRAND_VARIATION: 'BrandVariation',
  COMMON: 'Common',
  EXPORT: 'Export',
  IMPORT: 'Import',
  THEMES: 'Themes',
  FONTS: 'Fonts',
} as const;
export type DevColorInputView = (typeof DevColorInputView)[keyof typeof DevColorInputView];

/** Comes with colours that are a new starting point, not a change to the old one. */
export type ThemeSelection = { readonly colorTheme?: string; readonly brandFont?: string };

export type DevColorInputPayload = {
  readonly inputType: DevColorInputView;
  readonly colorConfig: ColorConfig;
  /** Where the changes began. */
  readonly orgColorConfig: ColorConfig;
  readonly selectedColorTheme: string;
  /** For the variations of one brand colour. */
  readonly brandColorKey?: BrandColorKey;
  readonly callback: (colorConfig: ColorConfig, selection?: ThemeSelection) => void;
};
