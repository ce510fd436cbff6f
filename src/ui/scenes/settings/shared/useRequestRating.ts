import { useDispatch } from 'react-redux';
import { sleep } from '~/base/helpers/sleep';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { storeRating } from '~/platform/storeRating/storeRating';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { isRatingDue, scheduleRating } from './ratingDate';

const Answer = { YES: 'yes', NO: 'no', LATER: 'later' } as const;

type Labels =
  | 'actionSheetTitle'
  | 'actionSheetMessage'
  | 'actionSheetYesButtonLabel'
  | 'actionSheetNoButtonLabel'
  | 'actionSheetNotNowButtonLabel';

/**
 * Asks now and then whether the customer likes the app. Callers needn't wait for the answer: it
 * may never come.
 */
export const useRequestRating = () => {
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const { navigateRequest } = useAppNavigation();
  const { labels } = useLabelProvider<Labels>(SceneType.RATING_FEEDBACK);
  const isEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.STORE_RATING);

  const takeAnswer = (choice: string, monthsToNext: number, details?: { feedback?: string }) => {
    dispatch(
      TrackingActions.log(
        { logLevel: TrackingLogLevel.LOG, category: 'rating/feedback' },
        { choice, ...details },
      ),
    );
    void scheduleRating(monthsToNext);
  };

  const askForFeedback = () =>
    new Promise<string | undefined>((onFeedback) => {
      navigateRequest(MutedSceneProcedures.ratingFeedbackScene({ onFeedback }));
    });

  const ask = async () => {
    const { payload } = await Dialog.showModal({
      title: labels.actionSheetTitle,
      message: labels.actionSheetMessage,
      buttons: [
        { id: Answer.NO, title: labels.actionSheetNoButtonLabel },
        { id: Answer.YES, title: labels.actionSheetYesButtonLabel, type: 'action' },
      ],
      extraButton: { id: Answer.LATER, title: labels.actionSheetNotNowButtonLabel },
      cancelEnabled: true,
    });
    switch (payload?.buttonId) {
      case Answer.YES:
        // A browser has no store, but the customer has answered all the same.
        if (storeRating.isSupported) {
          await storeRating.request();
        }
        takeAnswer(Answer.YES, 12);
        break;
      case Answer.NO:
        takeAnswer(Answer.NO, 12, { feedback: await askForFeedback() });
        break;
      case Answer.LATER:
        takeAnswer(Answer.LATER, 6);
        break;
      default:
    }
  };

  return async (delay = 0) => {
    if (!(await isRatingDue()) || !isEnabled) {
      return;
    }
    await sleep(delay);
    try {
      await ask();
    } catch (error) {
      dispatchError(error, SUPPRESS_ERROR_CONFIG);
    }
  };
};
