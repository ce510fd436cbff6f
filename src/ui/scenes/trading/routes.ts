import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const tradingRoutes: SceneRoutes = {};
