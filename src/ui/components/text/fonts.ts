/*
 * Names the fonts of the app, maps weights to the standard family and keeps the current brand font
 * in one shared manager. The manager is created while this module loads, because BrandFont at the
 * end reads from it.
 */
import { isDev } from '~/base/config/deviceInfo';
import { brandConfig } from '~/ui/components/theme/brandConfig';
import { loadFontFamily } from './loadFontFamily';

export const StdFontFamily = {
  BLACK: 'Lato-Black',
  BOLD: 'Lato-Bold',
  REGULAR: 'Lato-Regular',
} as const;
export type StdFontFamily = (typeof StdFontFamily)[keyof typeof StdFontFamily];

/** The fonts that a bank may choose for its headings. */
export const BrandFonts = {
  TITILLIUM_WEB_BOLD: 'TitilliumWeb-Bold',
  LATO_BLACK: 'Lato-Black',
  LATO_REGULAR: 'Lato-Regular',
  OPEN_SANS_BOLD: 'OpenSans-Bold',
  ROBOTO_BOLD: 'Roboto-Bold',
} as const;
export type BrandFonts = (typeof BrandFonts)[keyof typeof BrandFonts];

export const BrandFontDev = { TRIM_EXTRA_BOLD: 'Trim-ExtraBold' } as const;
export type BrandFontDev = (typeof BrandFontDev)[keyof typeof BrandFontDev];

export type BrandFontName = BrandFonts | BrandFontDev;

export type FontWeight = 'normal' | 'bold' | 'black';

/**
 * "normal", a missing weight and an unknown one all give the regular font.
 */
export const getFontWeight = (weight?: string): StdFontFamily => {
  switch (weight) {
    case 'bold':
      return StdFontFamily.BOLD;
    case 'black':
      return StdFontFamily.BLACK;
    default:
      return StdFontFamily.REGULAR;
  }
};

export class BrandFontsManager {
  private static instance?: BrandFontsManager;

  /**
   * Development builds start with the development font, whatever the brand configuration says.
   */
  brandFont: string = isDev() ? BrandFontDev.TRIM_EXTRA_BOLD : brandConfig.fontConfig.brandFont;

  static getInstance() {
    BrandFontsManager.instance ??= new BrandFontsManager();
    return BrandFontsManager.instance;
  }

  /**
   * The new name is in force at once, while the font may still be loading, as the promise is not
   * awaited. BrandFont was read once at the start and does not follow this change.
   */
  updateBrandFont(brandFont: string) {
    this.brandFont = brandFont;
    loadFontFamily(brandFont);
  }

  getBrandFont() {
    return this.brandFont;
  }
}

/** The brand font that the app started with. */
export const BrandFont = BrandFontsManager.getInstance().getBrandFont();
