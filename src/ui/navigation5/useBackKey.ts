import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { globalActivitySelector } from '~/core/globalActivity/globalActivityReducer';
import { navigationRef } from '~/core/navigation/navigationRef';
import { backKey } from '~/platform/linking/backKey';
import { useTarnAppAccessible } from '~/ui/components/accessibility/useTarnAppAccessible';

const goBack = () => {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) {
    navigationRef.goBack();
  }
  return canGoBack;
};

/** The phone's back key leads one scene back, but never beneath a dialog or while the app is busy. */
export const useBackKey = () => {
  const isBusy = useSelector(globalActivitySelector.currentActivity) !== undefined;
  const isCovered = useTarnAppAccessible() || isBusy;
  // The navigation library listens on phones only. It is asked before this one, and does the same.
  useEffect(() => backKey.subscribe(goBack), []);
  useEffect(() => (isCovered ? backKey.subscribe(() => true) : undefined), [isCovered]);
};
