import { createLoginDataContext } from '~/app/testing/createTestBank';
import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { checkForReleaseNotesForCurrentAppVersion, compareVersions } from './releaseNotesRules';

test.each([
  ['1.2.0', '1.2', 0],
  ['1.10', '1.9.9', 1],
  ['5.12.0-rc1', '5.12.0', 0],
  ['1.1.7', '1.1.*', 0],
  ['1.0.9', '1.1.*', -1],
])('version %s against %s', (first, second, result) => {
  expect(compareVersions(first, second)).toBe(result);
});

const notes = [{ title: 'New', teaserText: 'Something' }];

test.each([
  ['written for this version', { version: '1.3.0', title: 'News', notes }, true],
  ['written for an earlier one', { version: '1.0.0', title: 'News', notes }, true],
  ['written for a later one', { version: '2.0.0', title: 'News', notes }, false],
  ['without a title', { version: '1.0.0', title: '', notes }, false],
  ['without notes', { version: '1.0.0', title: 'News', notes: [] }, false],
  ['with a version that is none', { version: 'next', title: 'News', notes }, false],
  ['missing', undefined, false],
])('release notes %s', (_name, releaseNotes, isShown) => {
  expect(checkForReleaseNotesForCurrentAppVersion(releaseNotes, '1.3.0')).toBe(isShown);
});

test('nobody is kept out by notes that the bank has not written yet', async () => {
  await prepareDevice(returningCustomer);
  const app = startTestApp(({ answers }) => {
    const name = SitecoreFeatureFlagName.RELEASE_NOTES;
    const features = [{ name, status: SitecoreFeatureFlagStatus.ENABLED }];
    answers['/app/static/v7'] = createLoginDataContext({ features });
  });
  await app.reach(SceneType.PIN_LOGIN);
  app.store.dispatch(AuthSagaActions.validateLoginPinCodeViewComplete());
  await app.reach(AppArea.MAIN);
  app.stop();
});
