/*
 * Shows the text components one section at a time with fixed sample strings. Two sections are
 * generated: TextPlain crosses four sizes with three weights into twelve samples, and TextBrand
 * draws one header for each rule in brandFontAdjustmentRules, so a new rule appears here without
 * an edit. The remaining sections are written out by hand.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextLabel } from '~/ui/components/form/text-input/TextLabel';
import { styling } from '~/ui/components/layout/styling';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { brandFontAdjustmentRules } from '~/ui/components/text/brandFontAdjustmentRules';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextCurrency } from '~/ui/components/text/TextCurrency';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TextExtraSmall, Txt } from '~/ui/components/text/Txt';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

/**
 * One string serves the running-text samples, so differences between them come from the component
 * and its props, not from the wording.
 */
const filler =
  'Lorem ipsum dolor sit amet consectetur adipiscing. Sed do eiusmod tempor incididunt ut labore.';
/**
 * The const assertion keeps the weights as literal types instead of string; their order here is
 * their order on the page.
 */
const weights = ['normal', 'bold', 'black'] as const;

/**
 * React keys come from the data, so sizes, weights and sizeName values must each be unique within
 * their list. In the size grid the bottom margin equals the font size: a sample of size 13 is
 * followed by 13 units of space, one of size 20 by 20.
 */
export const UICatalogText = () => (
  <CatalogPage>
    <UICatalogSection text="TextPlain" style={styles.inset}>
      {[13, 14, 16, 20].map((fontSize) => (
        <Fragment key={fontSize}>
          <TextLabel text={`Size: ${fontSize}`} lineItem />
          {weights.map((fontWeight) => (
            <View key={fontWeight} style={{ marginBottom: fontSize }}>
              <TextPlain text={filler} fontSize={fontSize} fontWeight={fontWeight} />
            </View>
          ))}
        </Fragment>
      ))}
    </UICatalogSection>
    <UICatalogSection text="TextBody" style={styles.inset}>
      <TextLabel text="Size: 16 (Increased lineheight)" lineItem />
      <TextBody text={filler} />
    </UICatalogSection>
    <UICatalogSection text="TextLabel" style={styles.inset}>
      <TextLabel text="Label text" />
    </UICatalogSection>
    <UICatalogSection text="TextNumber" style={styles.inset}>
      <TextNumber text="123123123" />
    </UICatalogSection>
    <UICatalogSection text="TextCurrency" style={[styles.inset, styles.currencies]}>
      <TextCurrency text="123.12" fontWeight="normal" />
      <TextCurrency text="123.12" fontWeight="black" />
    </UICatalogSection>
    <UICatalogSection text="TextExtraSmall" style={styles.inset}>
      <TextExtraSmall text={filler} />
    </UICatalogSection>
    <UICatalogSection text="Txt.H2" style={styles.inset}>
      <Txt.H2 text="Header" />
    </UICatalogSection>
    <UICatalogSection text="Txt.H3" style={styles.inset}>
      <Txt.H3 text="Header" />
    </UICatalogSection>
    <UICatalogSection text="InfoTextNote" style={styles.note}>
      <InfoTextNote text={filler} />
    </UICatalogSection>
    <UICatalogSection text="TextBrand" style={styles.inset}>
      {brandFontAdjustmentRules.map(({ sizeName }) => (
        <Fragment key={sizeName}>
          <TextLabel text={`Size: ${sizeName}`} lineItem />
          <TextBrand fontSizeName={sizeName} text="Header title " defaultTextAlign="left" />
        </Fragment>
      ))}
    </UICatalogSection>
  </CatalogPage>
);

/**
 * Sections with inset get their side margin from the shared scene styling, while note sets only a
 * top margin.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: styling.sceneMarginSmall, marginVertical: 14 },
  currencies: { gap: 5 },
  note: { marginTop: 14 },
});
