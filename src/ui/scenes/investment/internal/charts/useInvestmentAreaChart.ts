import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { QuickAccessOverlayActions } from '~/core/appStatus/quickAccessOverlayReducer';
import { GraphOrientation } from '~/ui/components/charts/GraphOrientation';

/** Opens and closes a chart that fills the screen, without the tab bar. */
export const useInvestmentAreaChart = () => {
  const dispatch = useDispatch();
  const [showDetailedView, setShowDetailedView] = useState(false);

  // Also a screen that is closed while its chart is open gives the tab bar back.
  useEffect(() => {
    if (!showDetailedView) {
      return;
    }
    dispatch(QuickAccessOverlayActions.hide());
    dispatch(AppStatusActions.showTabs(false));
    return () => {
      dispatch(QuickAccessOverlayActions.show());
      dispatch(AppStatusActions.showTabs(true));
    };
  }, [dispatch, showDetailedView]);

  return {
    orientation: showDetailedView ? GraphOrientation.LANDSCAPE : GraphOrientation.PORTRAIT,
    showDetailedView,
    onOpenDetailedAreaChartHandler: () => setShowDetailedView(true),
    onCloseDetailedGraphHandler: () => setShowDetailedView(false),
  };
};
