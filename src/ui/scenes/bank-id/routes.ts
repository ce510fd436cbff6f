import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const bankIdRoutes: SceneRoutes = {
  [SceneType.BANK_ID]: { load: () => import('./BankIdScene').then((m) => m.BankIdScene) },
};
