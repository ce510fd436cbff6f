import type { ComponentType } from 'react';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';

/** A module that loads when the dashboard first shows it. */
export const lazyModule = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> => createLazyComponent(load);
