/*
 * Keeps a draft of the theme, made of colours, theme name and brand font, and lists it as rows
 * with samples. A pressed row sends the draft's colours to the input scene together with a
 * callback; the answer comes back through accept, which updates the draft and so redraws the
 * samples. Nothing here changes the running app until Save gives the draft to changeColors. A
 * plain edit keeps orgColorConfig as the point of comparison, while an answer with a selection
 * moves it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { BrandFontsManager } from '~/ui/components/text/fonts';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { BrandColorKey, ColorConfig } from '~/ui/components/theme/ColorConfig';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ColorNavDisplay } from './ColorNavDisplay';
import { ColorThemeTitle } from './ColorThemeTitle';
import {
  actionColorPairs,
  brandColorPairs,
  brandVariationColorPairs,
  type ColorPairRecord,
  commonColorPairs,
  foregroundColorPairs,
  mutedColorPairs,
  spotColorPairs,
} from './colorPairRecords';
import { type ThemeSelection, DevColorInputView as View } from './DevColorInputPayload';
import { useChangeColors } from './useChangeColors';
import { useColorConfigs } from './useColorConfigs';

const { sceneId, elementIds } = functionalTestFixture[SceneType.DEV_THEME_EXPLORER];

/**
 * What a row shows and which input it opens. title is also the React key, so it must be unique;
 * sceneTitle goes to the input scene.
 */
type GroupRow = {
  title: string;
  view: View;
  sceneTitle: string;
  /**
   * Needed with BRAND_VARIATION, where the input scene asserts that it exists.
   */
  brandColorKey?: BrandColorKey;
  /**
   * Called with the draft on each render. Without it the row has no samples.
   */
  getColors?: (config: ColorConfig) => readonly ColorPairRecord[];
};

/**
 * Uses one brand key twice, for the samples in the row and for the input scene, so that both are
 * about the same colour.
 */
const variationRow = (title: string, sceneTitle: string, brandColorKey: BrandColorKey) => ({
  title,
  view: View.BRAND_VARIATION,
  sceneTitle,
  brandColorKey,
  getColors: (config: ColorConfig) =>
    brandVariationColorPairs(config.colorSwatchMap.brandVariationColors, config, brandColorKey),
});

const groupRows: readonly GroupRow[] = [
  {
    title: 'Foreground',
    view: View.FOREGROUND,
    sceneTitle: 'Foreground Colors',
    getColors: foregroundColorPairs,
  },
  { title: 'Brand', view: View.BRAND, sceneTitle: 'Brand Colors', getColors: brandColorPairs },
  { title: 'Spot', view: View.SPOT, sceneTitle: 'Spot Colors', getColors: spotColorPairs },
  {
    title: 'Muted',
    view: View.MUTED,
    sceneTitle: 'Muted Colors',
    // The swatches are passed apart from the config because MutedView calls the same function with
    // form values that aren't saved yet.
    getColors: (config) => mutedColorPairs(config.colorSwatchMap.mutedColor, config),
  },
  {
    title: 'Actions',
    view: View.ACTION,
    sceneTitle: 'Action Colors',
    getColors: (config) => actionColorPairs(config.colorSwatchMap.actionColors, config),
  },
  variationRow('Brand1 variation', 'Brand 1 variations', 'brand1'),
  variationRow('Brand2 variation', 'Brand 2 variations', 'brand2'),
  variationRow('Brand3 variation', 'Brand 3 variations', 'brand3'),
  variationRow('BrandCTA variation', 'Brand 4 variations', 'brandCTA'),
  { title: 'Common', view: View.COMMON, sceneTitle: 'Common Colors', getColors: commonColorPairs },
  { title: 'Export', view: View.EXPORT, sceneTitle: 'Export Colors' },
  { title: 'Import', view: View.IMPORT, sceneTitle: 'Import Colors' },
];

/**
 * A snapshot of what the app uses now. The colours and their origin are equal here, so editing
 * starts without the Modified badge.
 */
const getLiveTheme = () => ({
  colorConfig: colorScheme.getColorConfig(),
  orgColorConfig: colorScheme.getColorConfig(),
  selectedColorTheme: colorScheme.selectedColorTheme,
  selectedBrandFont: BrandFontsManager.getInstance().getBrandFont(),
});

const useThemeEditing = () => {
  const { navigateRequest } = useAppNavigation();
  // Passed as a function, getLiveTheme runs for the first render only; later renders keep the
  // draft.
  const [theme, setTheme] = useState(getLiveTheme);
  // The input payload has no field for the font, so it is taken out before the rest is spread into
  // it.
  const { selectedBrandFont, ...edited } = theme;

  // Merges an answer into the draft. With colours alone, orgColorConfig stays, so a changed brand1
  // shows as modified. With a selection the new colours become the origin too, and the badge goes.
  // What the selection leaves out, theme or font, is taken from the running app and not from the
  // previous draft.
  const accept = (colorConfig: ColorConfig, selection?: ThemeSelection) => {
    const live = getLiveTheme();
    setTheme((previous) => ({
      ...previous,
      colorConfig,
      ...(selection && {
        orgColorConfig: colorConfig,
        selectedColorTheme: selection.colorTheme ?? live.selectedColorTheme,
        selectedBrandFont: selection.brandFont ?? live.selectedBrandFont,
      }),
    }));
  };

  // Sends the draft as it is at the press, so an input continues from earlier edits that aren't
  // saved.
  const navigateToInput = (inputType: View, title: string, brandColorKey?: BrandColorKey) =>
    navigateRequest(
      SceneProcedures.devColorInputScene(
        { ...edited, inputType, brandColorKey, callback: accept },
        title,
      ),
    );
  return { theme, navigateToInput };
};

/** Where a developer tries colours and a font on the running app. */
const ThemeExplorer = () => {
  const themes = useColorConfigs();
  const changeColors = useChangeColors();
  const { theme, navigateToInput } = useThemeEditing();
  // The samples use this draft, while colorScheme still gives the running app's colours.
  const { colorConfig, orgColorConfig, selectedColorTheme, selectedBrandFont } = theme;
  const white = colorScheme.staticColors.white.color;
  // Without themes only the background is drawn: the Theme row looks up its label in them.
  return (
    <SceneBackground color={white} navHeaderTop testID={sceneId}>
      {themes && (
        <>
          <ScrollView style={styles.list} testID={elementIds.scrollView}>
            <ColorNavDisplay
              testID={elementIds.theme}
              onPress={() => navigateToInput(View.THEMES, 'Color Themes')}
              renderTitle={() => (
                <>
                  <TextPlain text="Theme" fontWeight="bold" />
                  <ColorThemeTitle
                    themeName={themes.find(({ value }) => value === selectedColorTheme)?.label}
                    colorConfig={colorConfig}
                    orgColorConfig={orgColorConfig}
                  />
                </>
              )}
            />
            <ColorNavDisplay
              onPress={() => navigateToInput(View.FONTS, 'Brand Fonts')}
              renderTitle={() => (
                <>
                  <TextPlain text="Font" fontWeight="bold" />
                  <TextPlain text={selectedBrandFont} />
                </>
              )}
            />
            {groupRows.map(({ title, view, sceneTitle, brandColorKey, getColors }) => (
              <ColorNavDisplay
                key={title}
                title={title}
                colors={getColors?.(colorConfig)}
                onPress={() => navigateToInput(view, sceneTitle, brandColorKey)}
              />
            ))}
          </ScrollView>
          <SceneFooterButton
            title="Save"
            backgroundColor={white}
            testID={elementIds.save}
            onPress={() =>
              changeColors({ colorConfig, selectedColorTheme, brandFont: selectedBrandFont })
            }
          />
        </>
      )}
    </SceneBackground>
  );
};

export const DevThemeExplorer = sceneConnect(ThemeExplorer, {
  sceneType: SceneType.DEV_THEME_EXPLORER,
});

const styles = StyleSheet.create({ list: { flex: 1 } });
