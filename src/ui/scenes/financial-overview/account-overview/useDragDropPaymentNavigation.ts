import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useLogAnalytics } from '~/content/tracking/useLogAnalytics';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { createTransferPayload, getRefusal, getTarnAccount } from './dragDropPayment';
import type { OverviewItem } from './overviewItems';

type LabelKey =
  | 'dragDropDialogNotAllowedTitle'
  | 'dragDropDialogTransferButtonNotAllowed'
  | NonNullable<ReturnType<typeof getRefusal>>;

/** An account dropped on another asks for a transfer between the two. */
export const useDragDropPaymentNavigation = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.FINANCIAL_OVERVIEW);
  const { country } = useIntl();
  const { navigateOverlayRequest } = useAppNavigation();
  const logAnalytics = useLogAnalytics();

  const onDragDropHandler = (fromItem: OverviewItem, toItem: OverviewItem) => {
    const from = getTarnAccount(fromItem);
    const to = getTarnAccount(toItem);
    if (from && to) {
      const refusal = getRefusal(from, to);
      if (refusal) {
        void Dialog.showModal({
          title: labels.dragDropDialogNotAllowedTitle,
          message: labels[refusal],
          buttons: [
            {
              id: 'ok-button',
              title: labels.dragDropDialogTransferButtonNotAllowed,
              type: 'action',
            },
          ],
        });
      } else {
        navigateOverlayRequest(
          SceneProcedures.paymentV2Scene(createTransferPayload(from, to, country)),
        );
      }
    }
    logAnalytics({ event: 'drag-and-drop:financial-overview-scene:drag-and-drop-touch-release' });
  };
  return { onDragDropHandler };
};
