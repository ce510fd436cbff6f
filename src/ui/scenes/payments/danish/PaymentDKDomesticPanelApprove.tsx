import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { PaymentSharedDomesticPanelApprove } from '~/ui/scenes/payments/approve-panel/PaymentSharedDomesticPanelApprove';
import type { DomesticFormPanelApproveProps } from '~/ui/scenes/payments/domestic/DomesticTransferForm';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { bearsReferences } from './bearsReferences';
import { useMoreOptionsField } from './useMoreOptionsField';

/** With the references that a transfer to a typed account can bear. */
export const PaymentDKDomesticPanelApprove = ({
  domesticTransferType,
  isEdit,
  ...props
}: DomesticFormPanelApproveProps) => {
  const { moreOptionsText, moreOptionsSceneTitle } = usePaymentLabels();
  const moreOptions = useMoreOptionsField();
  return (
    <PaymentSharedDomesticPanelApprove
      {...props}
      moreFields={
        bearsReferences(domesticTransferType) && (
          <BoxTextInputFields
            fields={moreOptions}
            title={moreOptionsText}
            sceneTitle={moreOptionsSceneTitle}
            autoFocus
            disabled={isEdit}
          />
        )
      }
    />
  );
};
