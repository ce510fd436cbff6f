import type { SceneType } from '~/content/dataContext/SceneType';
import type { SceneColorConfig } from '~/core/navigation/ColorTheme';
import type { SceneConfig } from '../SceneConfig';
import { mutedColorTheme } from '../sceneColorConfigs';

type FixedFields = Pick<SceneConfig, 'root' | 'titleId' | 'title' | 'standardHeaderBackground'>;

export const titled = { titleId: 'sceneTitle' } as const;
export const titledRoot = { ...titled, root: true } as const;
export const titledList = { ...titled, standardHeaderBackground: true } as const;
export const untitledRoot = { root: true } as const;

/** What a scene is opened with: nothing, or its payload, which can be left out if all in it can. */
type PayloadArguments<Payload extends object> = [Payload] extends [never]
  ? []
  : object extends Payload
    ? [payload?: Payload]
    : [payload: Payload];

/** `scene<XScenePayload>(…)` for a scene that is opened with something, `scene(…)` for any other. */
export const scene =
  <Payload extends object = never>(
    sceneType: SceneType,
    sceneColorConfig: SceneColorConfig,
    fixed?: FixedFields,
  ) =>
  (...[payload]: PayloadArguments<Payload>): SceneConfig => ({
    sceneType,
    sceneColorConfig,
    ...fixed,
    ...(payload && { payload }),
  });

export const mutedScene = <Payload extends object = never>(
  sceneType: SceneType,
  fixed?: FixedFields,
) => scene<Payload>(sceneType, mutedColorTheme, fixed);

/** For scenes whose openers may bring a header title. */
export const titledScene =
  <Payload extends object>(
    sceneType: SceneType,
    sceneColorConfig: SceneColorConfig,
    fixed?: FixedFields,
  ) =>
  (payload?: Payload, title?: string): SceneConfig => ({
    ...scene<object>(sceneType, sceneColorConfig, fixed)(payload),
    ...(title !== undefined && { title }),
  });

export const mutedTitledScene = <Payload extends object>(
  sceneType: SceneType,
  fixed?: FixedFields,
) => titledScene<Payload>(sceneType, mutedColorTheme, fixed);
