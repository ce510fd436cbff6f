import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import {
  PaymentSharedForeignFormSceneConsumer,
  type PaymentSharedForeignFormScenePayload,
} from '../ForeignSubFormPayload';
import { PaymentSharedForeignDateInformation } from './PaymentSharedForeignDateInformation';
import { PaymentSharedForeignFormBankInformation } from './PaymentSharedForeignFormBankInformation';
import { PaymentSharedForeignFormRecipientInformation } from './PaymentSharedForeignFormRecipientInformation';

const { BANK_INFORMATION, DATE_INFORMATION, RECEIVER_INFORMATION } =
  PaymentSharedForeignFormSceneConsumer;

const ForeignFormScene = ({ route }: SceneProps<PaymentSharedForeignFormScenePayload>) => {
  const { payload } = route.params;
  switch (payload?.sceneConsumer) {
    case BANK_INFORMATION:
      return <PaymentSharedForeignFormBankInformation {...payload} />;
    case DATE_INFORMATION:
      return <PaymentSharedForeignDateInformation {...payload} />;
    case RECEIVER_INFORMATION:
      return <PaymentSharedForeignFormRecipientInformation {...payload} />;
    default:
      return null;
  }
};

/** A part of a transfer abroad that has a screen of its own. */
export const PaymentSharedForeignFormScene = sceneConnect(ForeignFormScene, {
  sceneType: SceneType.PAYMENT_SHARED_FOREIGN_FORM_SCENE,
});
