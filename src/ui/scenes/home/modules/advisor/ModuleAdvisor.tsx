/*
 * Shows the advisers as a closed card on the dashboard. It works out the heights and hands them to
 * the shared content inside the standard container. It passes no opening value, so that content
 * stays in its closed state.
 */
import {
  type DashboardModuleProps,
  DashboardModuleSizes,
  getModuleSize,
} from '~/ui/scenes/home/modules/DashboardModule';
import { useSharedModuleLayoutProps } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { ModuleStandardContainer } from '~/ui/scenes/home/modules/frame/ModuleStandardContainer';
import { ModuleAdvisorSharedContent } from './ModuleAdvisorSharedContent';

/** The customer's advisers at the bank. */
export const ModuleAdvisor = (props: DashboardModuleProps) => {
  // The full height is needed here too, because the cards are laid out as if open and only moved
  // into their closed places.
  const { semiHeight, fullheight } = useSharedModuleLayoutProps(
    getModuleSize(props.cardSizeUni, DashboardModuleSizes.SEMI),
    props.containerHeight,
  );
  return (
    <ModuleStandardContainer {...props}>
      <ModuleAdvisorSharedContent
        ref={props.moduleRef}
        semiHeight={semiHeight}
        fullheight={fullheight}
        sharedElement={false}
      />
    </ModuleStandardContainer>
  );
};
