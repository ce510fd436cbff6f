import type { SceneColorConfig } from '~/ui/components/theme/ColorTheme';
import type { SceneConfig } from '../SceneConfig';
import type { SceneType } from '../SceneType';

type FixedFields = Pick<SceneConfig, 'root' | 'titleId' | 'title' | 'standardHeaderBackground'>;

export const plainScene =
  (sceneType: SceneType, sceneColorConfig: SceneColorConfig, fixed?: FixedFields) =>
  (): SceneConfig => ({ sceneType, sceneColorConfig, ...fixed });

export const payloadScene =
  (sceneType: SceneType, sceneColorConfig: SceneColorConfig, fixed?: FixedFields) =>
  (payload?: object): SceneConfig => ({
    sceneType,
    sceneColorConfig,
    ...fixed,
    ...(payload && { payload }),
  });

export const titledScene =
  (sceneType: SceneType, sceneColorConfig: SceneColorConfig, fixed?: FixedFields) =>
  (payload?: object, title?: string): SceneConfig => ({
    ...payloadScene(sceneType, sceneColorConfig, fixed)(payload),
    ...(title !== undefined && { title }),
  });
