/*
 * Draws a home card whose texts and link come from the module's descriptor, and opens the link in
 * a web overlay on a press. The descriptor is looked up by the module type, and the same type
 * names the card when a tap is tracked.
 */
import { useDispatch } from 'react-redux';
import type { PersonalisationEngagement } from '~/content/dataContext/PersonalisationEngagement';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import {
  type DashboardModuleProps,
  DashboardModuleType,
} from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleInvitation } from '~/ui/scenes/home/modules/frame/ModuleInvitation';
import { useModuleDescriptor } from '~/ui/scenes/home/modules/frame/useModuleDescriptor';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';

type Descriptor = {
  textHeader: string;
  textBody: string;
  textButton?: string;
  linkUrl?: string;
  tracking?: PersonalisationEngagement;
};

const type = DashboardModuleType.PROMOTION_INFO;

/** What the bank's content promotes on the home screen. */
export const ModulePromotionInfo = (props: DashboardModuleProps) => {
  const { textHeader, textBody, textButton, linkUrl, tracking } =
    useModuleDescriptor<Descriptor>(type);
  const dispatch = useDispatch();
  const { navigateOverlayRequest } = useAppNavigation();
  const openLink = () => {
    // Without a link a press does nothing and is not tracked either, though the card is still
    // drawn.
    if (!linkUrl) {
      return;
    }
    // The engagement is reported only when the descriptor carries one, the tap for each press that
    // has a link.
    if (tracking) {
      dispatch(TrackingActions.engagement(tracking));
    }
    dispatch(TrackingActions.tapCta(type));
    navigateOverlayRequest(
      SceneProcedures.webviewContentOverlayScene({
        config: { type: WebviewContentType.DYNAMIC_YIELD_CONTENT, uri: linkUrl },
        headerTitle: textHeader,
      }),
    );
  };
  return (
    <ModuleInvitation
      {...props}
      {...{ textHeader, textBody, textButton }}
      onPress={openLink}
      headerLines={2}
      bodyLines={3}
    />
  );
};
