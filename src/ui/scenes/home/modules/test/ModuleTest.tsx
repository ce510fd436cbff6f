/*
 * Draws the test card by working out its closed and full heights as a semi card and handing both
 * to the shared test content.
 */
import {
  type DashboardModuleProps,
  DashboardModuleSizes,
  getModuleSize,
} from '~/ui/scenes/home/modules/DashboardModule';
import { useSharedModuleLayoutProps } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { ModuleStandardContainer } from '~/ui/scenes/home/modules/frame/ModuleStandardContainer';
import { ModuleTestSharedContent } from './ModuleTestSharedContent';

/** Shows in the component catalogue how a card grows. */
export const ModuleTest = (props: DashboardModuleProps) => {
  const { semiHeight, fullheight } = useSharedModuleLayoutProps(
    getModuleSize(props.cardSizeUni, DashboardModuleSizes.SEMI),
    props.containerHeight,
  );
  // No open value is passed on, so the content takes it as 0 and its square stays at the closed
  // height.
  return (
    <ModuleStandardContainer {...props}>
      <ModuleTestSharedContent
        semiHeight={semiHeight}
        fullheight={fullheight}
        sharedElement={false}
      />
    </ModuleStandardContainer>
  );
};
