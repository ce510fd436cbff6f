import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const GiroScannerSceneMockDK: SceneRendering = {
  id: SceneType.GIRO_SCANNER,
  type: SceneType.GIRO_SCANNER,
  contextModel: {},
};
export const GiroScannerSceneMockFO = GiroScannerSceneMockDK;
export const GiroScannerSceneMockNO = GiroScannerSceneMockDK;
export const GiroScannerSceneMockSE = GiroScannerSceneMockDK;
