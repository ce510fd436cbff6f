import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstCharUpper } from '~/base/helpers/values';
import { brandFontAdjustmentRules } from '~/ui/components/text/brandFontAdjustmentRules';
import { BrandFontDev, BrandFonts, StdFontFamily } from '~/ui/components/text/fonts';
import { loadFontFamily } from '~/ui/components/text/loadFontFamily';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { UICatalogHeader } from '~/ui-catalog/kit/UICatalogHeader';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const characters = ['abcdefghijklmnopqrstuvwxyz', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ', '0123456789'];

const FontSample = ({ name, size, font }: { name: string; size: number; font: string }) => (
  <>
    <View style={styles.header}>
      <UICatalogHeader text={name} />
      <UICatalogHeader text={`${size}px`} uppercase={false} />
    </View>
    <View style={styles.sample}>
      {characters.map((line) => (
        // As a style the size is exact; as a property it would follow the width of the screen.
        <TextPlain key={line} text={line} style={{ fontFamily: font, fontSize: size }} />
      ))}
    </View>
  </>
);

/** The app itself loads only the fonts of its bank. */
const useAllFonts = () => {
  const [areLoaded, setAreLoaded] = useState(false);
  useEffect(() => {
    const families = [...Object.values(BrandFonts), ...Object.values(BrandFontDev)];
    void Promise.all(families.map(loadFontFamily)).then(() => setAreLoaded(true));
  }, []);
  return areLoaded;
};

const FontSamples = () => (
  <>
    {brandFontAdjustmentRules.map(({ sizeName, size, familyRules }) => (
      <UICatalogSection
        key={sizeName}
        text={firstCharUpper(sizeName)}
        note={`${size}px`}
        style={styles.letters}
      >
        {familyRules.map(({ name }) => (
          <View key={name}>
            <View style={styles.letterBox}>
              <TextBrand text="Å" overwriteBrandFontFamily={name} fontSizeName={sizeName} />
            </View>
            <View style={styles.bar} />
          </View>
        ))}
      </UICatalogSection>
    ))}
    <UICatalogSection text="BrandFonts">
      <FontSample name="Roboto Bold" size={32} font={BrandFonts.ROBOTO_BOLD} />
      <FontSample name="Open Sans Bold" size={32} font={BrandFonts.OPEN_SANS_BOLD} />
      <FontSample name="Lato Regular" size={32} font={BrandFonts.LATO_REGULAR} />
      <FontSample name="Lato Black" size={32} font={BrandFonts.LATO_BLACK} />
      <FontSample name="Titillium Bold" size={32} font={BrandFonts.TITILLIUM_WEB_BOLD} />
    </UICatalogSection>
    <UICatalogSection text="StdFontFamily">
      <FontSample name="Lato Regular" size={16} font={StdFontFamily.REGULAR} />
      <FontSample name="Lato Bold" size={16} font={StdFontFamily.BOLD} />
      <FontSample name="Lato Black" size={16} font={StdFontFamily.BLACK} />
    </UICatalogSection>
  </>
);

export const UICatalogFonts = () => <CatalogPage>{useAllFonts() && <FontSamples />}</CatalogPage>;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  sample: { marginHorizontal: 20, marginVertical: 10 },
  letters: { flexDirection: 'row', gap: 4, padding: 10 },
  letterBox: { backgroundColor: 'rgba(0, 255, 255, 0.3)' },
  bar: { height: 5, backgroundColor: 'rgba(200, 0, 0, 0.3)' },
});
