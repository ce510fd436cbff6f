import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const bankIdRoutes: SceneRoutes = {
  [SceneType.BANK_ID]: { load: () => import('./BankIdScene').then((m) => m.BankIdScene) },
};
