import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { globalActivitySelector } from '~/core/globalActivity/globalActivityReducer';
import { goBackIfPossible } from '~/core/navigation/containerNavigation';
import { backKey } from '~/platform/linking/backKey';
import { useTarnAppAccessible } from '~/ui/components/accessibility/useTarnAppAccessible';
import { cancelDialog } from '~/ui/components/dialog/cancelDialog';
import { dialogSelector } from '~/ui/components/dialog/dialogReducer';

/**
 * The phone's back key leads one scene back, but never beneath a dialog or while the app is busy. It
 * closes a dialog, and answers a question with no.
 */
export const useBackKey = () => {
  const dispatch = useDispatch();
  const topDialog = useSelector(dialogSelector.dialogs).at(-1);
  const isBusy = useSelector(globalActivitySelector.currentActivity) !== undefined;
  const isCovered = useTarnAppAccessible() || isBusy;
  // The navigation library listens on phones only. It is asked before this one, and does the same.
  useEffect(() => backKey.subscribe(goBackIfPossible), []);
  useEffect(() => {
    if (!isCovered) {
      return;
    }
    return backKey.subscribe(() => {
      const answer = topDialog && cancelDialog(topDialog);
      if (answer) {
        dispatch(answer);
      }
      return true;
    });
  }, [isCovered, topDialog, dispatch]);
};
