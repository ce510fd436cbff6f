import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const confirmUserInformationRoutes: SceneRoutes = {};
