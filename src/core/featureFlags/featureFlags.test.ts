/*
 * Pins down how a feature or a switch of the build is judged. A table runs
 * isSitecoreFeatureEnabled for one fixed customer and varies only status and conditions. The other
 * two tests go through a real test store: one runs the saga against dispatched content, the other
 * fills the switches in two steps and reads one back.
 */
import { Platform } from 'react-native';
import { SegmentType } from '~/api/types/SegmentType';
import { type Term, TermStatus } from '~/api/types/terms';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { FeatureFlagsAction, featureFlagsSelector } from './featureFlagsReducer';
import { isSitecoreFeatureEnabled } from './isSitecoreFeatureEnabled';
import type { SitecoreFeature, SitecoreFeatureCondition } from './SitecoreFeature';
import { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from './sitecoreFeatureFlagSaga';

/**
 * The cast lets a test pass keys that the content type doesn't list, such as Moon.
 */
const when = (
  key: string,
  value: string,
  conditionType: SitecoreFeatureCondition['conditionType'] = 'enabledCondition',
) => ({ key, value, conditionType, operator: 'equal' }) as SitecoreFeatureCondition;

/**
 * Holds under the same rule as when does, but a condition that holds turns the feature off.
 */
const unless = (key: string, value: string) => when(key, value, 'unavailableCondition');

/**
 * One term is accepted and one only signed, so the table can show that a signature alone doesn't
 * count.
 */
const terms = [
  { termCategory: 'news', status: TermStatus.ACCEPTED },
  { termCategory: 'offers', status: TermStatus.SIGNED },
] as Term[];

// The customer has the role CARDS, the private segment, iOS and the terms above. For the row that
// needs all conditions, OS holds but ADVISOR doesn't, so the result is false. An unknown key such
// as Moon never holds: it keeps a feature off as an enabling condition and changes nothing as an
// unavailable one.
it.each<[string, SitecoreFeature['status'], SitecoreFeatureCondition[], boolean]>([
  ['is on when enabled', 'enabled', [unless('Role', 'CARDS')], true],
  ['is off when disabled', 'disabled', [], false],
  ['is off with an unknown status', 'new' as 'enabled', [], false],
  ['is on without conditions', 'conditional', [], true],
  ['is on for a role', 'conditional', [when('Role', 'CARDS')], true],
  ['is off without the role', 'conditional', [when('Role', 'ADVISOR')], false],
  ['is on for the segment', 'conditional', [when('Segment', 'private')], true],
  ['is off for another segment', 'conditional', [when('Segment', 'business')], false],
  ['is on for the system', 'conditional', [when('OS', 'ios')], true],
  ['is off for another system', 'conditional', [when('OS', 'android')], false],
  ['is on with accepted terms', 'conditional', [when('TermsConsent', 'news')], true],
  ['is off with terms signed only', 'conditional', [when('TermsConsent', 'offers')], false],
  ['needs all conditions', 'conditional', [when('OS', 'ios'), when('Role', 'ADVISOR')], false],
  ['is off when unavailable', 'conditional', [when('OS', 'ios'), unless('Role', 'CARDS')], false],
  ['is on unless unavailable', 'conditional', [unless('Role', 'ADVISOR')], true],
  ['is off on an unknown condition', 'conditional', [when('Moon', 'full')], false],
  ['is on unless an unknown condition', 'conditional', [unless('Moon', 'full')], true],
])('a feature %s', (_name, status, conditions, expected) => {
  // The rule for OS reads Platform.OS at the moment of the call, so the replacement has to come
  // first.
  jest.replaceProperty(Platform, 'OS', 'ios');
  const feature = { status, conditions };
  expect(isSitecoreFeatureEnabled(feature, ['CARDS'], SegmentType.PRIVATE, terms)).toBe(expected);
  jest.restoreAllMocks();
});

it('routines ask the first entry of a name, as a private customer until one is chosen', async () => {
  const { store, run } = createTestStore();
  const name = SitecoreFeatureFlagName.PSD2;
  // Only the first entry can give true, and only with the private segment as fallback; the second
  // would give false.
  const features: SitecoreFeature[] = [
    { name, status: 'conditional', conditions: [when('Segment', 'private')] },
    { name, status: 'disabled' },
  ];
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext({ features })));
  expect(await run(sitecoreFeatureFlagSaga, name).toPromise()).toBe(true);
  // The content has no entry of this name, which counts as off and not as an error.
  expect(await run(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.E_BOKS).toPromise()).toBe(
    false,
  );
});

it('the switches of the build add up, and one that nobody has set is a mistake', () => {
  const { store } = createTestStore();
  // A function, because toThrow has to make the call itself; each call also reads the state
  // afresh.
  const isEnabled = () => featureFlagsSelector.enabled(store.getState(), 'SsnPinLogin');
  expect(isEnabled).toThrow('Unknown feature flag: SsnPinLogin');
  store.dispatch(FeatureFlagsAction.setFlags({ SsnPinLogin: true }));
  // Leaves SsnPinLogin out, so the last check fails if setFlags replaces the earlier switches
  // instead of merging.
  store.dispatch(FeatureFlagsAction.setFlags({ EFakturaMenuNO: false }));
  expect(isEnabled()).toBe(true);
});
