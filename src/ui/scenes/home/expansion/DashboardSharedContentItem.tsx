import { Suspense } from 'react';
import type {
  DashboardModuleType,
  ModuleSharedContentProps,
} from '~/ui/scenes/home/modules/DashboardModule';
import { dashboardModules } from '~/ui/scenes/home/modules/dashboardModules';

type Props = ModuleSharedContentProps & { type: DashboardModuleType };

/** What a module shows in its grown card. */
export const DashboardSharedContentItem = ({ type, ...contentProps }: Props) => {
  const { sharedContent: Content } = dashboardModules[type];
  return Content ? (
    <Suspense>
      <Content {...contentProps} />
    </Suspense>
  ) : null;
};
