/*
 * Turns the name of a size and a font family into the style of a heading by looking both up in
 * `brandFontAdjustmentRules`, then hands it to `TextView`. A size or family without an entry
 * throws while rendering, so a new brand font needs a rule under each size that is used with it.
 */
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type BrandFontSizes, brandFontAdjustmentRules } from './brandFontAdjustmentRules';
import { BrandFontsManager } from './fonts';
import { TextView, type TextViewProps } from './TextView';

type Props = TextViewProps & {
  fontSizeName: BrandFontSizes;
  /** Replaces the brand font for this heading. */
  overwriteBrandFontFamily?: string;
};

const getHeadingStyle = (fontSizeName: string, fontFamily: string) => {
  const description = brandFontAdjustmentRules.find(({ sizeName }) => sizeName === fontSizeName);
  if (!description) {
    throw new Error(`Missing brand font size description: ${fontSizeName}`);
  }
  const family = description.familyRules.find(({ name }) => name === fontFamily);
  if (!family) {
    throw new Error(`Missing brand font in familyRules: ${fontFamily}`);
  }
  const { size: fontSize, lineHeight } = description;
  // Family and size come after the spread, so a rule can adjust other properties but can't replace
  // these two.
  return { font: { ...family.rule, fontFamily, fontSize }, lineHeight };
};

/** A heading in the bank's own font. */
export const TextBrand = ({
  fontSizeName,
  overwriteBrandFontFamily,
  adjustsFontSizeToFit,
  color = colorScheme.foregroundColors.dark.color,
  style,
  ...textProps
}: Props) => {
  const { font, lineHeight } = getHeadingStyle(
    fontSizeName,
    overwriteBrandFontFamily || BrandFontsManager.getInstance().getBrandFont(),
  );
  // A text that may shrink gets no line height, since that is meant for the full font size. The
  // caller's `style` comes last and wins over the brand's values.
  return (
    <TextView
      accessibilityRole={textProps.text ? 'header' : undefined}
      defaultTextAlign="center"
      {...textProps}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      color={color}
      style={[font, !adjustsFontSizeToFit && { lineHeight }, style]}
    />
  );
};
