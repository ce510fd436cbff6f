/*
 * Looks up a module's entry in the home scene's labels by its `type`; the first match wins, and a
 * missing one trips the assertion.
 */
import { assertIsDefined } from '~/base/errors/errors';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { DashboardModuleType } from '~/ui/scenes/home/modules/DashboardModule';

type Descriptor = { readonly type: string };

/**
 * One shared array, so content without `modules` yields the same reference on each render.
 */
const noDescriptors: readonly Descriptor[] = [];

export const useModuleDescriptors = () =>
  useLabelProvider<{ modules?: readonly Descriptor[] }>(SceneType.HOME).labels.modules ??
  noDescriptors;

/** What the content says in a module. The module declares what it reads there. */
export const useModuleDescriptor = <Declared extends object>(type: DashboardModuleType) => {
  const descriptor = useModuleDescriptors().find((module) => module.type === type);
  assertIsDefined(descriptor, `No ${type} module descriptor was found`);
  // The cast is unchecked: fields in `Declared` are taken on trust.
  return descriptor as Descriptor & Declared;
};
