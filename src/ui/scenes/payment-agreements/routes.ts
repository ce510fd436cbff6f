import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const paymentAgreementsRoutes: SceneRoutes = {};
