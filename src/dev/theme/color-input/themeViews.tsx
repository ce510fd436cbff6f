/*
 * Four views deal with a theme as a whole: one shows it as JSON to copy, one reads such JSON back,
 * one picks from a list of themes, and one changes the font alone. The last three end in finish,
 * which receives a configuration together with the font and, for a picked theme, its value. Export
 * and import share one format, checked by isThemeText. The import and font views hand the font to
 * BrandFontsManager before they call finish, while the theme picker only passes it on.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { clipboard } from '~/platform/clipboard/clipboard';
import { Button } from '~/ui/components/buttons/Button';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { Form } from '~/ui/components/form/adapter/Form';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { TextInputEntity } from '~/ui/components/form/text-input/TextInputEntity';
import { styling } from '~/ui/components/layout/styling';
import { BrandFont, BrandFonts, BrandFontsManager } from '~/ui/components/text/fonts';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ColorThemeTitle } from '../ColorThemeTitle';
import type { DevColorInputPayload } from '../DevColorInputPayload';
import type { ThemeEntry } from '../fetchColorConfigs';
import { isThemeText } from '../themeShape';
import { Select } from './Select';

const { elementIds } = functionalTestFixture[SceneType.DEV_COLOR_INPUT];

type Finish = DevColorInputPayload['callback'];
type ThemesProps = { themes: readonly ThemeEntry[] };

const TextBox = ({ text }: { text: string }) => (
  <ScrollView style={[styles.box, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
    <TextPlain text={text} fontSize={12} />
  </ScrollView>
);

type ExportViewProps = ThemesProps &
  Pick<DevColorInputPayload, 'colorConfig' | 'orgColorConfig' | 'selectedColorTheme'>;

export const ExportView = ({
  themes,
  colorConfig,
  orgColorConfig,
  selectedColorTheme,
}: ExportViewProps) => {
  // Set once the clipboard's promise has resolved, so the message doesn't appear for a copy that
  // failed. It then stays for as long as the view is mounted.
  const [copiedDone, setCopiedDone] = useState(false);
  // The font isn't part of ColorConfig, so it is read from its manager on every render and put
  // beside the colours.
  const brandFont = BrandFontsManager.getInstance().getBrandFont();
  // The two top-level keys are the ones that isThemeText looks for. Renaming either here would
  // make exported text unreadable for ImportView.
  const text = JSON.stringify({ fontConfig: { brandFont }, colorConfig });
  return (
    <View style={styles.view}>
      <ColorThemeTitle
        themeName={themes.find(({ value }) => value === selectedColorTheme)?.label}
        colorConfig={colorConfig}
        orgColorConfig={orgColorConfig}
      />
      <TextBox text={text} />
      <ButtonShy
        title="Copy"
        type="action"
        onPress={() => clipboard.setText(text).then(() => setCopiedDone(true))}
      />
      {copiedDone && <TextPlain text="Config copied to clipboard" style={styles.centred} />}
    </View>
  );
};

/**
 * Text that isn't JSON and JSON of another shape both give undefined, so the caller has a single
 * failure to handle. For example, {"colorConfig":{}} parses, but is turned down because it has no
 * fontConfig.
 */
const readTheme = (text = '') => {
  try {
    // Typed as unknown because JSON.parse returns any, which would let the value be used without
    // the check on the next line.
    const theme: unknown = JSON.parse(text);
    return isThemeText(theme) ? theme : undefined;
  } catch {
    return undefined;
  }
};

const ImportField = () => {
  const { value, change } = useFormField<string>('config');
  return (
    <TextInputEntity
      accessibilityLabel="Paste color config:"
      value={value ?? ''}
      onChangeText={change}
      multiline
      fixedHeight={200}
    />
  );
};

export const ImportView = ({ finish }: { finish: Finish }) => {
  // The form has no initial values, so config is undefined until something has been entered.
  const updateImportColors = async ({ config }: { config?: string }) => {
    const theme = readTheme(config);
    if (!theme) {
      // Returning here leaves font and colours untouched, and since finish isn't called, the
      // pasted text can be corrected and saved again.
      await Dialog.showAlert({ icon: 'warning', title: 'Error parsing colorConfig' });
      return;
    }
    const { brandFont } = theme.fontConfig;
    BrandFontsManager.getInstance().updateBrandFont(brandFont);
    // No colorTheme is passed, as pasted colours don't come from an entry in the list of themes.
    finish(theme.colorConfig, { brandFont });
  };
  return (
    <Form<{ config?: string }>
      onSubmit={updateImportColors}
      render={({ handleSubmit }) => (
        <View style={styles.view}>
          <TextPlain text="Paste color config:" />
          <ImportField />
          <Button title="Save" onPress={() => handleSubmit()} />
        </View>
      )}
    />
  );
};

export const ThemesView = ({ themes, finish }: ThemesProps & { finish: Finish }) => {
  // The first theme is preselected, and only the first render reads it: themes that arrive later
  // don't move the selection. With an empty list the value is undefined, and saving then does
  // nothing.
  const [selectedColorConfigValue, selectValue] = useState(themes[0]?.value);
  const loadTheme = () => {
    // The selection holds only a theme's value, so the entry is looked up again for its colours
    // and font. If two entries share a value, the first one is loaded.
    const theme = themes.find(({ value }) => value === selectedColorConfigValue);
    if (theme) {
      const { brandFont } = theme.fontConfig;
      finish(theme.colorConfig, { colorTheme: theme.value, brandFont });
    }
  };
  return (
    <View style={styles.view}>
      <Select
        options={themes}
        value={selectedColorConfigValue}
        onChange={selectValue}
        sceneTitle="Color Themes"
        testID={elementIds.themePicker}
      />
      <Button title="Save" onPress={loadTheme} />
    </View>
  );
};

/**
 * Widened to string so that includes accepts whatever name the picker holds, not just the literal
 * font names.
 */
const fontNames: readonly string[] = Object.values(BrandFonts);

type FontsViewProps = Pick<DevColorInputPayload, 'colorConfig'> & { finish: Finish };

export const FontsView = ({ colorConfig, finish }: FontsViewProps) => {
  const [selectedBrandFont, selectFont] = useState<string>(BrandFont);
  // BrandFont comes first, and the Set keeps it from being listed twice when BrandFonts contains
  // it as well.
  const options = [...new Set([BrandFont, ...fontNames])];
  const applyFont = () => {
    // Only a name from BrandFonts is applied. If BrandFont isn't among them, it can be shown as
    // the initial choice, but saving it changes nothing.
    if (fontNames.includes(selectedBrandFont)) {
      BrandFontsManager.getInstance().updateBrandFont(selectedBrandFont);
      // The colours go back unchanged, because finish expects a configuration even when only the
      // font is new.
      finish(colorConfig, { brandFont: selectedBrandFont });
    }
  };
  return (
    <View style={styles.view}>
      <Select
        options={options.map((name) => ({ label: name, value: name }))}
        value={selectedBrandFont}
        onChange={selectFont}
        sceneTitle="Brand Fonts"
      />
      <Button title="Save" onPress={applyFont} />
    </View>
  );
};

const styles = StyleSheet.create({
  view: { gap: 20, paddingVertical: 20, paddingHorizontal: styling.listItem.paddingHorizontal },
  box: { height: 200, padding: 10, borderWidth: 1 },
  centred: { textAlign: 'center' },
});
