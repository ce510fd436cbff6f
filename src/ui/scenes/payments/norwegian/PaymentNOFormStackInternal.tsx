import { DomesticTransferForm } from '~/ui/scenes/payments/domestic/DomesticTransferForm';
import { usePanelsSharedDomesticConfigs } from '~/ui/scenes/payments/domestic/usePanelsSharedDomesticConfigs';
import { usePaymentSharedDomestic } from '~/ui/scenes/payments/domestic/usePaymentSharedDomestic';
import type { PaymentFormStackProps } from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { PaymentNOInternalPanelAccountTo } from './PaymentNOInternalPanelAccountTo';

/** A transfer between own accounts at a Norwegian bank. */
export const PaymentNOFormStackInternal = (props: PaymentFormStackProps) => {
  const { tabTransferTypeNOInternal } = usePaymentLabels();
  const [panelConfigs] = usePanelsSharedDomesticConfigs();
  const stack = usePaymentStackProps({ ...props, panelConfigs });
  const submission = usePaymentSharedDomestic({ ...stack, payload: props.payload });
  return (
    <DomesticTransferForm
      {...props}
      stack={stack}
      panelConfigs={panelConfigs}
      submission={submission}
      paymentTransferType={PaymentTransferType.INTERNAL_NO}
      title={tabTransferTypeNOInternal}
      isAlwaysInternal
      renderAccountTo={(panelProps) => <PaymentNOInternalPanelAccountTo {...panelProps} />}
    />
  );
};
