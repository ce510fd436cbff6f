/*
 * Applies a theme to the running app by leaving the main area, changing font and colours, and
 * entering it again at the home tab. The order matters: the new values have to be set before the
 * main screens are drawn again. A global activity spans the whole switch, and the hook merely
 * supplies it and dispatch.
 */
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import { sleep } from '~/base/helpers/sleep';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { BrandFontsManager } from '~/ui/components/text/fonts';
import type { ColorConfig } from '~/ui/components/theme/ColorConfig';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const ACTIVITY_ID = 'colortest';

type Theme = { colorConfig: ColorConfig; selectedColorTheme: string; brandFont: string };

type ActivityHandle = Pick<
  ReturnType<typeof useGlobalActivity>,
  'startGlobalActivity' | 'stopGlobalActivity'
>;

/** Every screen behind the login is drawn anew: none of them hears of a change of colours. */
const changeColors = async (
  { colorConfig, selectedColorTheme, brandFont }: Theme,
  { startGlobalActivity, stopGlobalActivity }: ActivityHandle,
  dispatch: Dispatch,
) => {
  // Started outside the try block: if this fails, there is no activity to stop.
  const activityId = await startGlobalActivity(ACTIVITY_ID);
  try {
    dispatch(AppStatusActions.changeAreaRequest(AppArea.AUTH));
    BrandFontsManager.getInstance().updateBrandFont(brandFont);
    colorScheme.updateColorConfig(colorConfig);
    colorScheme.setSelectedTheme(selectedColorTheme);
    // Waiting for a frame gives React time to render the AUTH area. Dispatched back to back, the
    // two area changes could end in one render, and the old screens would stay mounted with their
    // old colours.
    requestAnimationFrame(() => {
      dispatch(AppStatusActions.changeAreaRequest(AppArea.MAIN));
      dispatch(AppNavigationActions.navigateTabRequest('N5HomeTab'));
    });
    // Keeps the activity up while the main area is drawn, as nothing here reports when that is
    // done. The finally block ends it even if a step above throws.
    await sleep(1000);
  } finally {
    await stopGlobalActivity(activityId);
  }
};

/** Shows the running app in other colours, until it ends. */
export const useChangeColors = () => {
  const dispatch = useDispatch();
  const activityHandle = useGlobalActivity();
  return (theme: Theme) => changeColors(theme, activityHandle, dispatch);
};
