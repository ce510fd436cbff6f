import { useSelector } from 'react-redux';
import { AppArea } from '~/core/appStatus/AppArea';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { TarnErrorBoundary } from '~/core/errors/TarnErrorBoundary';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { onboardingSelector } from '~/ui/scenes/first-visit/shared/onboardingReducer';
import { areaLoaders } from './areaLoaders';
import { useBackKey } from './useBackKey';

const areas = Object.fromEntries(
  Object.entries(areaLoaders).map(([area, load]) => [area, createLazyComponent(load)]),
);

/** Shows the part of the app that the customer is in. Another area starts with nothing of the last. */
export const Navigation = () => {
  useBackKey();
  const area = useSelector(appStatusSelector.area);
  const areaVisit = useSelector(appStatusSelector.areaVisit);
  const hasSlides = useSelector(onboardingSelector.slides).length > 0;
  const Area = areas[area];
  // The state names the introduction also before start-up has chosen an area.
  const isUndecided = area === AppArea.ONBOARDING && !hasSlides;
  // Dialogs lie outside: one tells of the failure, and leads to another area or back to this one.
  return Area && !isUndecided ? (
    <TarnErrorBoundary key={areaVisit}>
      <Area />
    </TarnErrorBoundary>
  ) : null;
};
