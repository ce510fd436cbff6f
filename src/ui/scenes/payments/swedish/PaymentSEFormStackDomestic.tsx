import { DomesticTransferForm } from '~/ui/scenes/payments/domestic/DomesticTransferForm';
import { usePanelsSharedDomesticConfigs } from '~/ui/scenes/payments/domestic/usePanelsSharedDomesticConfigs';
import { usePaymentSharedDomestic } from '~/ui/scenes/payments/domestic/usePaymentSharedDomestic';
import type { PaymentFormStackProps } from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

/** A transfer within Sweden. */
export const PaymentSEFormStackDomestic = (props: PaymentFormStackProps) => {
  const { tabTransferTypeDomestic } = usePaymentLabels();
  const [panelConfigs] = usePanelsSharedDomesticConfigs();
  const stack = usePaymentStackProps({ ...props, panelConfigs });
  const submission = usePaymentSharedDomestic({ ...stack, payload: props.payload });
  return (
    <DomesticTransferForm
      {...props}
      stack={stack}
      panelConfigs={panelConfigs}
      submission={submission}
      paymentTransferType={PaymentTransferType.DOMESTIC}
      title={tabTransferTypeDomestic}
    />
  );
};
