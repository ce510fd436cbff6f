/*
 * Holds the measures of brand headings: for each named size a font size, a line height and the
 * paddings for each brand font. A reader looks up the size by its name and then the font within
 * it. A heading in "rabbit" and OpenSans-Bold, for example, gets size 20, line height 24 and
 * paddings of 2 above and 1 below.
 */
import type { BrandFontName } from './fonts';

/**
 * A name added here also needs an entry in the table below. The table is a plain array, so the
 * compiler does not notice a size that is left out.
 */
export type BrandFontSizes = 'rabbit' | 'cat' | 'lion' | 'bear' | 'elephant';

/**
 * All measures of one size stand together, because the paddings suit only this pair of font size
 * and line height. When either changes, the paddings of all its fonts have to be looked at again.
 */
type BrandFontSizeDescription = {
  readonly sizeName: BrandFontSizes;
  readonly size: number;
  readonly lineHeight: number;
  /**
   * Each size lists all six names of BrandFontName. The type does not demand this, and a heading
   * whose font has no row fails when it is drawn, so a new brand font needs a row in all five
   * sizes.
   */
  readonly familyRules: readonly {
    readonly name: BrandFontName;
    /**
     * The paddings come on top of the line height and may differ in sum between fonts of one size:
     * in "rabbit" they add 3 for OpenSans-Bold and nothing for TitilliumWeb-Bold.
     */
    readonly rule: { readonly paddingTop: number; readonly paddingBottom: number };
  }[];
};

/** Fonts sit at different heights in their line: the paddings centre their letters by eye. */
export const brandFontAdjustmentRules: readonly BrandFontSizeDescription[] = [
  {
    sizeName: 'rabbit',
    size: 20,
    lineHeight: 24,
    familyRules: [
      { name: 'Trim-ExtraBold', rule: { paddingTop: 2, paddingBottom: 0 } },
      { name: 'TitilliumWeb-Bold', rule: { paddingTop: 0, paddingBottom: 0 } },
      { name: 'Lato-Black', rule: { paddingTop: 1, paddingBottom: 1 } },
      { name: 'Lato-Regular', rule: { paddingTop: 1, paddingBottom: 1 } },
      { name: 'OpenSans-Bold', rule: { paddingTop: 2, paddingBottom: 1 } },
      { name: 'Roboto-Bold', rule: { paddingTop: 2, paddingBottom: 0 } },
    ],
  },
  {
    sizeName: 'cat',
    size: 28,
    lineHeight: 36,
    familyRules: [
      { name: 'Trim-ExtraBold', rule: { paddingTop: 2, paddingBottom: 2 } },
      { name: 'TitilliumWeb-Bold', rule: { paddingTop: 4, paddingBottom: 0 } },
      { name: 'Lato-Black', rule: { paddingTop: 0, paddingBottom: 4 } },
      { name: 'Lato-Regular', rule: { paddingTop: 0, paddingBottom: 4 } },
      { name: 'OpenSans-Bold', rule: { paddingTop: 1, paddingBottom: 3 } },
      { name: 'Roboto-Bold', rule: { paddingTop: 1, paddingBottom: 3 } },
    ],
  },
  {
    sizeName: 'lion',
    size: 35,
    lineHeight: 46,
    familyRules: [
      { name: 'Trim-ExtraBold', rule: { paddingTop: 2, paddingBottom: 2 } },
      { name: 'TitilliumWeb-Bold', rule: { paddingTop: 4, paddingBottom: 0 } },
      { name: 'Lato-Black', rule: { paddingTop: 0, paddingBottom: 4 } },
      { name: 'Lato-Regular', rule: { paddingTop: 0, paddingBottom: 4 } },
      { name: 'OpenSans-Bold', rule: { paddingTop: 1, paddingBottom: 3 } },
      { name: 'Roboto-Bold', rule: { paddingTop: 2, paddingBottom: 2 } },
    ],
  },
  {
    sizeName: 'bear',
    size: 40,
    lineHeight: 52,
    familyRules: [
      { name: 'Trim-ExtraBold', rule: { paddingTop: 2, paddingBottom: 3 } },
      { name: 'TitilliumWeb-Bold', rule: { paddingTop: 0, paddingBottom: 0 } },
      { name: 'Lato-Black', rule: { paddingTop: 0, paddingBottom: 5 } },
      { name: 'Lato-Regular', rule: { paddingTop: 0, paddingBottom: 5 } },
      { name: 'OpenSans-Bold', rule: { paddingTop: 1, paddingBottom: 4 } },
      { name: 'Roboto-Bold', rule: { paddingTop: 2, paddingBottom: 3 } },
    ],
  },
  {
    sizeName: 'elephant',
    size: 45,
    lineHeight: 58,
    familyRules: [
      { name: 'Trim-ExtraBold', rule: { paddingTop: 3, paddingBottom: 3 } },
      { name: 'TitilliumWeb-Bold', rule: { paddingTop: 6, paddingBottom: 0 } },
      { name: 'Lato-Black', rule: { paddingTop: 0, paddingBottom: 6 } },
      { name: 'Lato-Regular', rule: { paddingTop: 0, paddingBottom: 6 } },
      { name: 'OpenSans-Bold', rule: { paddingTop: 2, paddingBottom: 4 } },
      { name: 'Roboto-Bold', rule: { paddingTop: 2, paddingBottom: 4 } },
    ],
  },
];
