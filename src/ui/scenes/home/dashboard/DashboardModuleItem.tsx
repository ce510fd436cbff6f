import { Suspense } from 'react';
import {
  type DashboardModuleProps,
  DashboardModuleType,
} from '~/ui/scenes/home/modules/DashboardModule';
import { dashboardModules } from '~/ui/scenes/home/modules/dashboardModules';

/** Draws a module with the component of its type. */
export const DashboardModuleItem = ({ testID, ...props }: DashboardModuleProps) => {
  const { type } = props.module;
  const { component: Module } = dashboardModules[type];
  return Module ? (
    <Suspense>
      <Module
        {...props}
        testID={type === DashboardModuleType.CURRENCY_CONVERTER ? testID : undefined}
      />
    </Suspense>
  ) : null;
};
