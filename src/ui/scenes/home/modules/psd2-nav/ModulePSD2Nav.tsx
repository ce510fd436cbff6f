/*
 * Draws a home card with texts from the module's descriptor that opens the bank list of the PSD2
 * sign-up as an overlay. The press handler first tracks the tap under the module type and then
 * asks for the navigation.
 */
import { useDispatch } from 'react-redux';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import {
  type DashboardModuleProps,
  DashboardModuleType,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleInvitation } from '~/ui/scenes/home/modules/frame/ModuleInvitation';
import { useModuleDescriptor } from '~/ui/scenes/home/modules/frame/useModuleDescriptor';

/**
 * The button text is required and there is no link: content decides the words here, while the
 * target of the press is fixed in the handler.
 */
type Descriptor = { textHeader: string; textBody: string; textButton: string };

const type = DashboardModuleType.PSD2_NAV;

/** Invites the customer to add accounts at other banks. */
export const ModulePSD2Nav = (props: DashboardModuleProps) => {
  const { textHeader, textBody, textButton } = useModuleDescriptor<Descriptor>(type);
  const dispatch = useDispatch();
  const { navigateOverlayRequest } = useAppNavigation();
  const openSignUp = () => {
    dispatch(TrackingActions.tapCta(type));
    navigateOverlayRequest(SceneProcedures.psd2SignupBankListScene());
  };
  return (
    <ModuleInvitation
      {...props}
      {...{ textHeader, textBody, textButton }}
      onPress={openSignUp}
      headerLines={10}
    />
  );
};
