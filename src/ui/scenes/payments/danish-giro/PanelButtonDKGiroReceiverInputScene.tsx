import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { Form } from '~/ui/components/form/adapter/Form';
import { ReceiverInputSheet } from '~/ui/scenes/payments/internal/receiver-input/ReceiverInputSheet';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import type { DKGiroReceiverInputPayload, TypedGiroReceiver } from './GiroReceiverInput';
import { PanelButtonDKGiroReceiverInputForm } from './PanelButtonDKGiroReceiverInputForm';

const GiroReceiverInput = ({ route }: SceneProps<DKGiroReceiverInputPayload>) => {
  const { payload } = route.params;
  const { giroReceiver } = usePaymentLabels();
  const answer = useSceneAnswer();
  if (!payload) {
    return null;
  }
  const { onSubmit, paymentDKGiroTransferType, ...receiver } = payload;
  return (
    <ReceiverInputSheet title={giroReceiver}>
      <Form<TypedGiroReceiver>
        initialValues={receiver}
        onSubmit={(typed) => answer(() => onSubmit({ ...typed }))}
      >
        {() => (
          <PanelButtonDKGiroReceiverInputForm
            isUserInput={paymentDKGiroTransferType === PaymentDKGiroTransferType.USER_INPUT}
          />
        )}
      </Form>
    </ReceiverInputSheet>
  );
};

/** The numbers of a payment slip are typed here. */
export const PanelButtonDKGiroReceiverInputScene = sceneConnect(GiroReceiverInput, {
  sceneType: SceneType.PANEL_BUTTON_DK_GIRO_RECEIVER_INPUT,
});
