/*
 * Shows the payment cards in their closed state on the dashboard. The layout hook turns the
 * module's height into the two heights that the content needs, and `sharedElement={false}` leaves
 * out the parts of the grown card.
 */
import {
  type DashboardModuleProps,
  DashboardModuleSizes,
  getModuleSize,
} from '~/ui/scenes/home/modules/DashboardModule';
import { useSharedModuleLayoutProps } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { ModuleStandardContainer } from '~/ui/scenes/home/modules/frame/ModuleStandardContainer';
import { ModulePaymentCardSharedContent } from './ModulePaymentCardSharedContent';
import { useWalletNews } from './useWalletNews';

/** The customer's payment cards. */
export const ModulePaymentCard = (props: DashboardModuleProps) => {
  const { semiHeight, fullheight } = useSharedModuleLayoutProps(
    getModuleSize(props.cardSizeUni, DashboardModuleSizes.SEMI),
    props.containerHeight,
  );
  // Called here and not in the content, which the grown card uses as well.
  useWalletNews();
  return (
    <ModuleStandardContainer {...props}>
      <ModulePaymentCardSharedContent
        ref={props.moduleRef}
        semiHeight={semiHeight}
        fullheight={fullheight}
        sharedElement={false}
      />
    </ModuleStandardContainer>
  );
};
