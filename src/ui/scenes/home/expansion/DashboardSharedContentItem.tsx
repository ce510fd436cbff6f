import type {
  DashboardModuleType,
  ModuleSharedContentProps,
} from '~/ui/scenes/home/modules/DashboardModule';
import { dashboardModules } from '~/ui/scenes/home/modules/dashboardModules';
import { ModuleBoundary } from '~/ui/scenes/home/modules/ModuleBoundary';

type Props = ModuleSharedContentProps & { type: DashboardModuleType };

/** What a module shows in its grown card. */
export const DashboardSharedContentItem = ({ type, ...contentProps }: Props) => {
  const { sharedContent: Content } = dashboardModules[type];
  return Content ? (
    <ModuleBoundary>
      <Content {...contentProps} />
    </ModuleBoundary>
  ) : null;
};
