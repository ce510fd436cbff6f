import { select } from 'typed-redux-saga';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SitecoreFeatureFlagStatus } from './SitecoreFeature';
import type { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';

/** Whether the content document switches a feature on. One that lists conditions counts as off. */
export function* sitecoreFeatureFlagSaga(name: SitecoreFeatureFlagName) {
  const feature = yield* select(dataContextSelector.featureByName, name);
  return feature?.status === SitecoreFeatureFlagStatus.ENABLED;
}
