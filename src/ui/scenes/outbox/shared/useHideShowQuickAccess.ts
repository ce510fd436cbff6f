import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { QuickAccessOverlayActions } from '~/core/appStatus/quickAccessOverlayReducer';

/** The floating payment buttons make room for the buttons of a selection. */
export const useHideShowQuickAccess = (isFocused: boolean, hide: boolean) => {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isFocused) {
      return undefined;
    }
    // A change of screens sets them first.
    const frame = requestAnimationFrame(() => {
      dispatch(hide ? QuickAccessOverlayActions.hide() : QuickAccessOverlayActions.show());
    });
    return () => cancelAnimationFrame(frame);
  }, [dispatch, isFocused, hide]);
};
