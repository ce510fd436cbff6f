import type { SceneExtension } from '~/core/extensions/Extension';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { WebviewContentPayload } from '~/ui/views/web-content/WebviewContentConfig';
import type { ExternalContentMenuPayload } from '../link-lists/ExternalContentMenuPayload';

/** Where the rows of the menu lead. */
export const useMenuNavigation = () => {
  const { navigateRequest, navigateOverlayRequest } = useAppNavigation();
  return {
    onUserSettingsNavigatorPress: () => navigateRequest(SceneProcedures.userSettingsScene()),
    onUserProfileNavigatorPress: () => navigateRequest(SceneProcedures.userProfileScene()),
    onEFakturaMenuPress: () => navigateRequest(SceneProcedures.eFakturaMenuScene()),
    onPaymentCardsOverviewPress: () => navigateRequest(SceneProcedures.paymentCardsOverviewScene()),
    onPaymentOverviewPress: () => navigateRequest(SceneProcedures.paymentOverviewScene()),
    onArchiveNavigatorPress: () => navigateRequest(SceneProcedures.documentArchiveScene({})),
    onServicesNavigatorPress: () => navigateRequest(SceneProcedures.servicesScene()),
    onTotalEngagementNavigatorPress: () => navigateRequest(SceneProcedures.totalEngagementScene()),
    onExternalMenuItemPress: (payload: WebviewContentPayload) =>
      navigateOverlayRequest(SceneProcedures.webviewContentOverlayScene(payload)),
    onExternalMenuPress: (payload: ExternalContentMenuPayload) =>
      navigateRequest(SceneProcedures.externalContentMenuListScene(payload)),
    onDevSandboxPress: () => navigateRequest(SceneProcedures.devSandboxScene()),
    onSettingsExtensionPress: (title: string, rootScene: SceneExtension) =>
      navigateRequest({ ...rootScene, title }),
  };
};
