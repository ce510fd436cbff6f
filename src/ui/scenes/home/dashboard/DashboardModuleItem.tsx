/*
 * Draws a module with the component that dashboardModules has for its type, inside a
 * ModuleBoundary, or nothing if there is none. The dashboard gives each module the same test ID,
 * so only the currency converter passes it on.
 */
import {
  type DashboardModuleProps,
  DashboardModuleType,
} from '~/ui/scenes/home/modules/DashboardModule';
import { dashboardModules } from '~/ui/scenes/home/modules/dashboardModules';
import { ModuleBoundary } from '~/ui/scenes/home/modules/ModuleBoundary';

/** Draws a module with the component of its type. */
export const DashboardModuleItem = ({ testID, ...props }: DashboardModuleProps) => {
  const { type } = props.module;
  const { component: Module } = dashboardModules[type];
  return Module ? (
    <ModuleBoundary>
      <Module
        {...props}
        testID={type === DashboardModuleType.CURRENCY_CONVERTER ? testID : undefined}
      />
    </ModuleBoundary>
  ) : null;
};
