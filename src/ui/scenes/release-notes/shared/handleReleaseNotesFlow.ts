import { call, put, select, take } from 'typed-redux-saga';
import { getAppVersionNoBuildNumber } from '~/base/config/deviceInfo';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { HandleReleaseNotesFlowActions } from './HandleReleaseNotesFlowActions';
import {
  checkForReleaseNotesForCurrentAppVersion,
  compareVersions,
  VersionComparison,
} from './releaseNotesRules';

const isNewerThan = (appVersion: string, checkedVersion: string) => {
  try {
    return compareVersions(appVersion, checkedVersion) === VersionComparison.GREATER_THAN;
  } catch {
    // An unreadable entry must not stand between the customer and every later login.
    return true;
  }
};

/** Once per version of the app. */
export function* shouldShowReleaseNotes() {
  const checkedVersion = yield* call(
    readSetting<string>,
    StorageKey.LATEST_CHECKED_RELEASE_NOTES_VERSION,
  );
  return !checkedVersion || isNewerThan(getAppVersionNoBuildNumber(), checkedVersion);
}

export function* updateLatestAppVersionReleaseNotesCheck() {
  yield* call(
    storeSecurely,
    StorageKey.LATEST_CHECKED_RELEASE_NOTES_VERSION,
    getAppVersionNoBuildNumber(),
  );
}

/** A step of the login; returns once the customer has answered it, or had nothing to answer. */
export function* handleReleaseNotesFlow(activityId: ActivityId) {
  if (
    !(yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.RELEASE_NOTES)) ||
    // The bank may switch them on before it has written them.
    !(yield* select(dataContextSelector.sceneExists, SceneType.RELEASE_NOTES)) ||
    !(yield* call(shouldShowReleaseNotes))
  ) {
    return;
  }
  yield* call(stopGlobalActivity, activityId);
  const releaseNotes = yield* select(dataContextSelector.releaseNotes);
  if (checkForReleaseNotesForCurrentAppVersion(releaseNotes, getAppVersionNoBuildNumber())) {
    yield* put(
      AppNavigationActions.navigateRequest(SceneProcedures.releaseNotesScene({ releaseNotes })),
    );
    yield* take(HandleReleaseNotesFlowActions.RELEASE_NOTES_COMPLETE);
  }
  yield* call(updateLatestAppVersionReleaseNotesCheck);
}
