import { DomesticPaymentTransferTypeSceneIdDK } from '~/core/functionalTestIds';
import { DomesticTransferForm } from '~/ui/scenes/payments/domestic/DomesticTransferForm';
import { fieldsSupportListSharedDomestic } from '~/ui/scenes/payments/domestic/domesticPanels';
import { usePanelsSharedDomesticConfigs } from '~/ui/scenes/payments/domestic/usePanelsSharedDomesticConfigs';
import type { PaymentFormStackProps } from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentSharedDomesticPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { PaymentDKDomesticPanelApprove } from './PaymentDKDomesticPanelApprove';
import { usePaymentDKDomestic } from './usePaymentDKDomestic';

const references = ['creditorReference', 'endToEndReference', 'longAdvisText'];

const fieldsSupportListDKDomestic = fieldsSupportListSharedDomestic.map(({ panelKey, fields }) => ({
  panelKey,
  fields: panelKey === PaymentSharedDomesticPanels.APPROVE ? [...fields, ...references] : fields,
}));

/** A transfer within Denmark or the Faroe Islands. */
export const PaymentDKFormStackDomestic = (props: PaymentFormStackProps) => {
  const { tabTransferTypeDomestic } = usePaymentLabels();
  const [panelConfigs] = usePanelsSharedDomesticConfigs();
  const stack = usePaymentStackProps({ ...props, panelConfigs });
  const submission = usePaymentDKDomestic({ ...stack, payload: props.payload });
  return (
    <DomesticTransferForm
      {...props}
      stack={stack}
      panelConfigs={panelConfigs}
      submission={submission}
      paymentTransferType={PaymentTransferType.DOMESTIC}
      title={tabTransferTypeDomestic}
      fieldsSupportList={fieldsSupportListDKDomestic}
      ApprovePanel={PaymentDKDomesticPanelApprove}
      testID={DomesticPaymentTransferTypeSceneIdDK}
    />
  );
};
