/*
 * Lays out the button components in titled sections on one catalog page. Sections for plain
 * buttons come from a list of title and samples pairs; the rest are written out by hand. Switches
 * and checkboxes need a value that changes, so small wrappers hold it per sample through Value,
 * and pressing one leaves the others as they are. Brand colours are read from the colour scheme at
 * render time and serve as backdrops for samples that are meant for coloured surfaces.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/ui/components/buttons/Button';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { IconN112Button } from '~/ui/components/buttons/IconN112Button';
import { SelectButton } from '~/ui/components/buttons/SelectButton';
import { Switch } from '~/ui/components/buttons/Switch';
import { Checkbox } from '~/ui/components/list-boxes/Checkbox';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { SampleRow, SampleRows } from '~/ui-catalog/kit/SampleRows';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { Value } from '~/ui-catalog/kit/stateHolders';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';
import { buttonPlainSections } from './buttons/buttonPlainSamples';
import { ContentButtonSamples } from './buttons/ContentButtonSamples';
import { FlagButtonSamples } from './buttons/FlagButtonSamples';
import { TabButtonSamples } from './buttons/TabButtonSamples';

/**
 * Value passes its current value and a setter to the child function. The setter goes straight to
 * onPress, so it stores whatever Switch hands over; the wrapper does no negating itself. isOn only
 * supplies the starting value.
 */
const SwitchSample = ({ isOn, disabled }: { isOn: boolean; disabled?: boolean }) => (
  <Value<boolean> initialValue={isOn}>
    {(value, setValue) => (
      <Switch accessibilityLabel="Switch" value={value} onPress={setValue} disabled={disabled} />
    )}
  </Value>
);

/**
 * Works like the switch wrapper, but the parameter default turns an undefined value into false, so
 * Checkbox is given a boolean. Leaving out size passes undefined on to Checkbox.
 */
const CheckboxSample = ({ isTicked, size }: { isTicked: boolean; size?: 'small' }) => (
  <Value<boolean> initialValue={isTicked}>
    {(value = false, setValue) => (
      <Checkbox accessibilityLabel="Checkbox" value={value} onPress={setValue} size={size} />
    )}
  </Value>
);

export const UICatalogButtons = () => {
  // commonColors gives the backdrops of the two SelectButton samples, while the two brand maps
  // below colour the tab and flag sections.
  const { commonColors, brandColors, brandVariationColors } = colorScheme;
  // Colours for the second set of tabs: variation2 fills the active tab, and the same foreground
  // is passed for active and inactive text, so the two states differ by background alone.
  const { bg, fg } = brandVariationColors.brand2;
  // Shared by the last two sections, so the tabs and the flag buttons stand on the same brand2
  // colour.
  const brandBackground = { backgroundColor: brandColors.brand2.bg.color };
  // A section's key joins title and sample count, so two sections may share a title as long as
  // their counts differ: "Plain" with 3 samples gives "Plain3", with 5 "Plain5". Equal titles with
  // equal counts would clash. Within a section the key is the sample's JSON, so two samples with
  // the same serialised props would clash too. onPress comes after the spread and therefore
  // replaces one set in a sample.
  return (
    <CatalogPage>
      {buttonPlainSections.map(([title, samples]) => (
        <UICatalogSection key={title + samples.length} text={title}>
          <SampleRows>
            {samples.map((sample) => (
              <ButtonPlain key={JSON.stringify(sample)} {...sample} onPress={doNothing} />
            ))}
          </SampleRows>
        </UICatalogSection>
      ))}
      <UICatalogSection text="SelectButton">
        <View style={{ backgroundColor: commonColors.payment.bg.color }}>
          <SampleRows>
            <SelectButton title="DKK" bgVariationKey="variation2" onPress={doNothing} />
          </SampleRows>
        </View>
        <View style={{ backgroundColor: commonColors.investment.bg.color }}>
          <SampleRows>
            <SelectButton
              title="DKK"
              bgVariationKey="variation2"
              colorPairBrandVariation={commonColors.investment}
              onPress={doNothing}
            />
          </SampleRows>
        </View>
      </UICatalogSection>
      <UICatalogSection text="Button">
        <SampleRows>
          <Button title="Normal button" />
          <Button title="Normal button with icon" icon="pen" />
          <Button title="Submit button" type="submit" />
        </SampleRows>
      </UICatalogSection>
      <UICatalogSection text="Button small">
        <SampleRows>
          <Button title="Normal button small" type="normal" size="small" />
          <Button title="Normal button small w. icon" type="normal" size="small" icon="camera" />
          <Button title="Submit button small" type="submit" size="small" />
        </SampleRows>
      </UICatalogSection>
      <UICatalogSection text="ButtonShy">
        <ButtonShy title="Normal Button" />
        <ButtonShy title="Normal Icon Button" icon="plus" />
        <ButtonShy title="Normal Icon Button" iconRight="chevronRight" />
        <ButtonShy title="Action Button" type="action" />
        <ButtonShy title="Action Icon Button" type="action" />
      </UICatalogSection>
      <UICatalogSection text="IconN112Button">
        <SampleRows>
          <IconN112Button
            accessibilityLabel="arrowDown"
            name="arrowDown"
            size="small"
            style={styles.visibleBox}
          />
        </SampleRows>
      </UICatalogSection>
      <UICatalogSection text="IconN80Button">
        <SampleRows>
          <IconN80Button
            accessibilityLabel="arrowAway"
            name="arrowAway"
            size="small"
            style={styles.visibleBox}
          />
        </SampleRows>
      </UICatalogSection>
      <UICatalogSection text="Switch">
        <SampleRows>
          <SwitchSample isOn />
          <SwitchSample isOn={false} />
          <SwitchSample isOn disabled />
          <SwitchSample isOn={false} disabled />
        </SampleRows>
      </UICatalogSection>
      <UICatalogSection text="CheckboxBullet">
        <SampleRow>
          <CheckboxSample isTicked />
          <CheckboxSample isTicked={false} />
          <CheckboxSample isTicked size="small" />
          <CheckboxSample isTicked={false} size="small" />
        </SampleRow>
      </UICatalogSection>
      <UICatalogSection text="ContentButtons">
        <ContentButtonSamples />
      </UICatalogSection>
      <UICatalogSection text="TabButtons">
        <TabButtonSamples />
      </UICatalogSection>
      <UICatalogSection text="TabButtons" style={brandBackground}>
        <TabButtonSamples
          activeBackgroundColor={bg.variation2}
          activeColor={fg.color}
          inactiveColor={fg.color}
        />
      </UICatalogSection>
      <UICatalogSection text="ButtonPlain with Countryflags" style={brandBackground}>
        <FlagButtonSamples />
      </UICatalogSection>
    </CatalogPage>
  );
};

/**
 * A cyan tint at one tenth opacity makes the extent of the icon buttons visible, which the icon
 * alone would not show.
 */
const styles = StyleSheet.create({ visibleBox: { backgroundColor: 'rgba(0, 255, 255, 0.1)' } });
