import type { ReleaseNotes } from '~/content/dataContext/SceneRendering';

export const VersionComparison = { GREATER_THAN: 1, EQUAL: 0, LESS_THAN: -1 } as const;
export type VersionComparison = (typeof VersionComparison)[keyof typeof VersionComparison];

const parseVersion = (version: string) => {
  const match = /^(\d+)((?:\.(?:\d+|\*))*)(?:[-+].*)?$/.exec(version.trim());
  if (!match) {
    throw new Error(`Not a version: "${version}"`);
  }
  return [match[1], ...(match[2] ?? '').split('.').slice(1)];
};

/** Number by number from the left; "*" equals any, and an absent number is 0. */
export const compareVersions = (first: string, second: string): VersionComparison => {
  const [a, b] = [parseVersion(first), parseVersion(second)];
  for (let index = 0; index < Math.max(a.length, b.length); index += 1) {
    const [left = '0', right = '0'] = [a[index], b[index]];
    if (left === '*' || right === '*') {
      return VersionComparison.EQUAL;
    }
    if (Number(left) !== Number(right)) {
      return Number(left) > Number(right)
        ? VersionComparison.GREATER_THAN
        : VersionComparison.LESS_THAN;
    }
  }
  return VersionComparison.EQUAL;
};

export const validateReleaseNotes = ({ title, notes }: ReleaseNotes) =>
  Boolean(title) && notes.length > 0;

/** Notes for a later version than the app's are not shown, and neither are broken ones. */
export const checkForReleaseNotesForCurrentAppVersion = (
  releaseNotes: ReleaseNotes | undefined,
  appVersion: string,
): releaseNotes is ReleaseNotes => {
  try {
    return (
      releaseNotes !== undefined &&
      compareVersions(appVersion, releaseNotes.version) !== VersionComparison.LESS_THAN &&
      validateReleaseNotes(releaseNotes)
    );
  } catch {
    return false;
  }
};
