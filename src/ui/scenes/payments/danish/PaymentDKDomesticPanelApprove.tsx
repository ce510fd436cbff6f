import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import {
  type DomesticPanelApproveProps,
  PaymentSharedDomesticPanelApprove,
} from '~/ui/scenes/payments/approve-panel/PaymentSharedDomesticPanelApprove';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import { useMoreOptionsField } from './useMoreOptionsField';

type Props = DomesticPanelApproveProps & { payloadType?: PaymentPayloadType };

/** With the references that a transfer to others can bear. */
export const PaymentDKDomesticPanelApprove = ({ payloadType, ...props }: Props) => {
  const { moreOptionsText, moreOptionsSceneTitle } = usePaymentLabels();
  const moreOptions = useMoreOptionsField();
  return (
    <PaymentSharedDomesticPanelApprove
      {...props}
      moreFields={
        !props.internalTransfer && (
          <BoxTextInputFields
            fields={moreOptions}
            title={moreOptionsText}
            sceneTitle={moreOptionsSceneTitle}
            autoFocus
            disabled={payloadType === PaymentPayloadType.EDIT_FUTURE}
          />
        )
      }
    />
  );
};
