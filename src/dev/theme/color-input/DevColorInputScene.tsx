/*
 * Shows the one input that the payload's inputType asks for and returns its result to whoever
 * opened the scene. finish runs the payload's callback inside the function given to
 * useSceneAnswer's answer. The colour groups share one set of props and are looked up in a table;
 * the other inputs have a case of their own.
 */
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type DevColorInputPayload, DevColorInputView as View } from '../DevColorInputPayload';
import { useColorConfigs } from '../useColorConfigs';
import { ActionView, BrandVariationView, CommonView, MutedView } from './derivedViews';
import { BrandView, ForegroundView, SpotView } from './identityViews';
import { ExportView, FontsView, ImportView, ThemesView } from './themeViews';

/**
 * Views that need just colorConfig and onSave. An input type with neither an entry here nor a case
 * in InputView is a type error at the lookup.
 */
const colorGroupViews = {
  [View.FOREGROUND]: ForegroundView,
  [View.BRAND]: BrandView,
  [View.SPOT]: SpotView,
  [View.MUTED]: MutedView,
  [View.ACTION]: ActionView,
  [View.COMMON]: CommonView,
} as const;

const InputView = (payload: DevColorInputPayload) => {
  const { inputType, colorConfig, brandColorKey, callback } = payload;
  const themes = useColorConfigs();
  const answer = useSceneAnswer();
  const finish: DevColorInputPayload['callback'] = (...result) => answer(() => callback(...result));
  // Passes no selection, so the explorer takes the colours as a change and keeps orgColorConfig.
  const saveColors = (changed: typeof colorConfig) => finish(changed);
  switch (inputType) {
    // brandColorKey is optional in the payload; the explorer's variation rows set it.
    case View.BRAND_VARIATION:
      return (
        <BrandVariationView
          colorConfig={colorConfig}
          brandColorKey={assertExists(brandColorKey)}
          onSave={saveColors}
        />
      );
    case View.IMPORT:
      return <ImportView finish={finish} />;
    // Draws nothing as long as useColorConfigs gives no themes.
    case View.EXPORT:
      return themes && <ExportView {...payload} themes={themes} />;
    case View.THEMES:
      return themes && <ThemesView themes={themes} finish={finish} />;
    case View.FONTS:
      return themes && <FontsView colorConfig={colorConfig} finish={finish} />;
    default: {
      const GroupView = colorGroupViews[inputType];
      return <GroupView colorConfig={colorConfig} onSave={saveColors} />;
    }
  }
};

const DevColorInput = ({ route }: SceneProps<DevColorInputPayload>) => (
  <SceneBackground
    color={colorScheme.staticColors.white.color}
    navHeaderTop
    testID={functionalTestFixture[SceneType.DEV_COLOR_INPUT].sceneId}
  >
    <InputView {...route.params.payload} />
  </SceneBackground>
);

export const DevColorInputScene = sceneConnect(DevColorInput, {
  sceneType: SceneType.DEV_COLOR_INPUT,
});
