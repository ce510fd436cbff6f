import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { ReceiverInputSheet } from '~/ui/scenes/payments/internal/receiver-input/ReceiverInputSheet';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { ForeignSubFormPayload } from './ForeignSubFormPayload';
import { PanelButtonSharedForeignReceiverInputForm } from './PanelButtonSharedForeignReceiverInputForm';

const ForeignReceiverInput = ({ route: { params } }: SceneProps<ForeignSubFormPayload>) => {
  const { accountTo } = usePaymentLabels();
  return (
    <ReceiverInputSheet title={accountTo}>
      {params.payload && <PanelButtonSharedForeignReceiverInputForm {...params.payload} />}
    </ReceiverInputSheet>
  );
};

/** An account abroad is typed here. */
export const PanelButtonSharedForeignReceiverInputScene = sceneConnect(ForeignReceiverInput, {
  sceneType: SceneType.PANEL_BUTTON_SHARED_FOREIGN_RECEIVER_INPUT,
});
