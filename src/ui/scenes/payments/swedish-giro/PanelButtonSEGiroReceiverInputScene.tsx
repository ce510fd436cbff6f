import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { Form } from '~/ui/components/form/adapter/Form';
import { ReceiverInputSheet } from '~/ui/scenes/payments/internal/receiver-input/ReceiverInputSheet';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { SEGiroReceiverInputPayload, TypedGiroReceiver } from './GiroReceiverInput';
import { PaymentButtonSEGiroInputForm } from './PaymentButtonSEGiroInputForm';

const GiroReceiverInput = ({ route }: SceneProps<SEGiroReceiverInputPayload>) => {
  const { payload } = route.params;
  const { giroReceiver } = usePaymentLabels();
  const answer = useSceneAnswer();
  if (!payload) {
    return null;
  }
  const { onSubmit, ...receiver } = payload;
  return (
    <ReceiverInputSheet title={giroReceiver}>
      <Form<TypedGiroReceiver>
        initialValues={receiver}
        onSubmit={(typed) => answer(() => onSubmit({ ...typed }))}
      >
        {() => <PaymentButtonSEGiroInputForm />}
      </Form>
    </ReceiverInputSheet>
  );
};

/** A Bankgiro or Plusgiro number is typed here. */
export const PanelButtonSEGiroReceiverInputScene = sceneConnect(GiroReceiverInput, {
  sceneType: SceneType.PANEL_BUTTON_SE_GIRO_RECEIVER_INPUT,
});
