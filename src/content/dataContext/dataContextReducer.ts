import { replaceEqualDeep } from '@tanstack/react-query';
import { assertExists } from '~/base/assertExists';
import {
  type SitecoreApiSagaAction,
  SitecoreApiSagaActions,
} from '~/content/client/SitecoreApiSagaActions';
import type { SitecoreFeature } from '~/core/featureFlags/SitecoreFeature';
import type { DataContext } from './DataContext';
import type { SceneRendering } from './SceneRendering';

export type DataContextState = {
  context: DataContext;
  /** Every rendering by id; of two with one id the later counts, `renderings` after `scenes`. */
  contextLookup: Record<string, SceneRendering>;
} | null;

const createContextLookup = ({ scenes, renderings }: DataContext) =>
  Object.fromEntries(
    [...scenes, ...assertExists(renderings)].map((rendering) => [rendering.id, rendering]),
  );

const overrideFeatures = (features: SitecoreFeature[], overrides: SitecoreFeature[]) => {
  const overridden = new Set(overrides.map(({ name }) => name));
  return [...features.filter(({ name }) => !overridden.has(name)), ...overrides];
};

export const dataContextReducer = (
  state: DataContextState = null,
  action: SitecoreApiSagaAction,
): DataContextState => {
  switch (action.type) {
    case SitecoreApiSagaActions.DATA_CONTEXT_SUCCESS: {
      // It is read again and again, and what has stayed the same isn't drawn anew.
      const context = replaceEqualDeep(state?.context, action.context);
      return replaceEqualDeep(state, { context, contextLookup: createContextLookup(context) });
    }
    case SitecoreApiSagaActions.SET_FEATURES: {
      const { context, contextLookup } = assertExists(
        state,
        'Expected data context state to be defined',
      );
      const features = overrideFeatures(context.features, action.features);
      return { context: { ...context, features }, contextLookup };
    }
    default:
      return state;
  }
};
