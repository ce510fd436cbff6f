import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const investmentRoutes: SceneRoutes = {};
