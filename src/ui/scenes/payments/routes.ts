import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';
import { giroScannerNavigationOptions } from './giroScannerNavigationOptions';

export const paymentsRoutes: SceneRoutes = {
  [SceneType.TRANSFER_LIMIT]: {
    load: () => import('./transfer-limit/TransferLimitScene').then((m) => m.TransferLimitScene),
  },
  [SceneType.GIRO_SCANNER]: { options: giroScannerNavigationOptions },
};
