import { type ComponentType, lazy } from 'react';

/** A module that loads when the dashboard first shows it. */
export const lazyModule = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> =>
  // One lost packet is no reason for a home screen without the module.
  lazy(async () => ({ default: await load().catch(load) }));
