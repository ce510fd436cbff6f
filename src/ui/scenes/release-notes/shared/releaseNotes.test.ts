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
