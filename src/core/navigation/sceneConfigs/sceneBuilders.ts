import type { SceneType } from '~/content/dataContext/SceneType';
import type { SceneColorConfig } from '~/core/navigation/ColorTheme';
import type { SceneConfig } from '../SceneConfig';

type FixedFields = Pick<SceneConfig, 'root' | 'titleId' | 'title' | 'standardHeaderBackground'>;

export const plainScene =
  (sceneType: SceneType, sceneColorConfig: SceneColorConfig, fixed?: FixedFields) =>
  (): SceneConfig => ({ sceneType, sceneColorConfig, ...fixed });

export const payloadScene =
  <Payload extends object = object>(
    sceneType: SceneType,
    sceneColorConfig: SceneColorConfig,
    fixed?: FixedFields,
  ) =>
  (payload?: Payload): SceneConfig => ({
    sceneType,
    sceneColorConfig,
    ...fixed,
    ...(payload && { payload }),
  });

export const titledScene =
  <Payload extends object = object>(
    sceneType: SceneType,
    sceneColorConfig: SceneColorConfig,
    fixed?: FixedFields,
  ) =>
  (payload?: Payload, title?: string): SceneConfig => ({
    ...payloadScene(sceneType, sceneColorConfig, fixed)(payload),
    ...(title !== undefined && { title }),
  });
