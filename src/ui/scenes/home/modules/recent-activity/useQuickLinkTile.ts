/*
 * Turns a kind of shortcut into what its tile needs: two labels, an icon and a press action. The
 * labels come from the home scene's content.
 */
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { QuickLinkType } from './useRecentActivities';

export type QuickLinkTile = {
  /**
   * Either label may be missing, and the tile then leaves that text out.
   */
  titleLabel?: string;
  nameLabel?: string;
  iconName: IconN80Name;
  onPress: () => void;
};

/** What the shortcut says, and where it leads. */
export const useQuickLinkTile = (quickLink: QuickLinkType): QuickLinkTile => {
  const { labels } = useLabelProvider(SceneType.HOME);
  const { navigateRequest, navigateOverlayRequest } = useAppNavigation();
  // The hooks stand before the switch, so that they run in the same order for each kind. A new
  // kind needs a case here, or the function could end without a tile.
  switch (quickLink) {
    case QuickLinkType.SCAN_PAY:
      return {
        titleLabel: labels.quickLinkScanPayTitle,
        nameLabel: labels.quickLinkScanPayLabel,
        iconName: 'camera',
        // This opens as an overlay and tells the scene so, whereas the receivers get an ordinary
        // navigation.
        onPress: () =>
          navigateOverlayRequest(SceneProcedures.paymentScanPayScene({ isScanPayOverlay: true })),
      };
    case QuickLinkType.SAVED_RECEIVERS:
      return {
        titleLabel: labels.quickLinkReceiversTitle,
        nameLabel: labels.quickLinkReceiversLabel,
        iconName: 'people',
        onPress: () =>
          navigateRequest(
            MutedSceneProcedures.receiversList({ payloadType: PaymentPayloadType.SHORTCUT }),
          ),
      };
  }
};
