import { SceneType } from '~/content/dataContext/SceneType';
import { compileForeignPaymentBanknameMessage } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useLogAnalytics } from '~/content/tracking/useLogAnalytics';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { type MenuItemConfig, ThirdPartyWebIntegration } from '../MenuItemConfig';
import { PartnerRow } from './PartnerRow';

type Labels =
  | 'dialogPensionsInfoTitle'
  | 'dialogPensionsInfoMessage'
  | 'dialogPensionsInfoApproveButton'
  | 'dialogPensionsInfoCancelButton';

const APPROVE = 'Approve';

/** Asks whether the bank may have what PensionsInfo knows of the customer, then opens it. */
const usePensionsInfo = () => {
  const { labels, generalLabels } = useLabelProvider<Labels>(SceneType.MENU);
  const { navigateOverlayRequest } = useAppNavigation();
  const logAnalytics = useLogAnalytics();

  return async () => {
    logAnalytics({ event: 'pensionsinfo:menu-scene:menu-item-pressed' });
    const { payload } = await Dialog.showModal({
      title: labels.dialogPensionsInfoTitle,
      message: compileForeignPaymentBanknameMessage(labels.dialogPensionsInfoMessage, {
        bankname: generalLabels.bankName ?? '',
      }),
      buttons: [
        { id: 'Cancel', title: labels.dialogPensionsInfoCancelButton },
        { id: APPROVE, title: labels.dialogPensionsInfoApproveButton, type: 'action' },
      ],
    });
    if (payload?.buttonId === APPROVE) {
      const thirdPartyWebIntegration = ThirdPartyWebIntegration.PENSIONS_INFO;
      navigateOverlayRequest(SceneProcedures.thirdPartyWebView({ thirdPartyWebIntegration }));
      logAnalytics({ event: 'pensionsinfo:menu-scene:share-info-button-pressed' });
    }
  };
};

/** A partner whose web site takes over the customer's login. */
export const ListRowThirdPartyWeb = ({ item }: { item: MenuItemConfig }) => {
  const openPensionsInfo = useSinglePress(usePensionsInfo());
  const isPensionsInfo = item.tarnMenuType === ThirdPartyWebIntegration.PENSIONS_INFO;
  return (
    <PartnerRow
      item={item}
      onPress={isPensionsInfo ? () => openPensionsInfo?.(undefined) : undefined}
    />
  );
};
