import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';
import { giroScannerNavigationOptions } from './giroScannerNavigationOptions';

export const paymentsRoutes: SceneRoutes = {
  [SceneType.GIRO_SCANNER]: { options: giroScannerNavigationOptions },
};
