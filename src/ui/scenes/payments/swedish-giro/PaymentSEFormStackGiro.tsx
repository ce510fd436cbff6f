import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentSharedPanelAccountFrom } from '~/ui/scenes/payments/account-from/PaymentSharedPanelAccountFrom';
import type { FilledForm } from '~/ui/scenes/payments/frame/PaymentFormDrawer';
import {
  PaymentFormFrame,
  type PaymentFormStackProps,
} from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { getGiroProgress } from '~/ui/scenes/payments/internal/getGiroProgress';
import { panelsAreValidUntil } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { useAccessibilityPanelNavigationLabelGiro } from '~/ui/scenes/payments/internal/useAccessibilityPanelNavigationLabelGiro';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { ExtendsSEGiroReceipt } from '~/ui/views/payment-receipts/ExtendsSEGiroReceipt';
import { fieldsSupportListSEGiro, PaymentSEGiroPanels, usePanelsSEGiroConfigs } from './giroPanels';
import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';
import { PaymentSEGiroPanelApprove } from './PaymentSEGiroPanelApprove';
import { PaymentSEGiroPanelInfo } from './PaymentSEGiroPanelInfo';
import { PaymentSEGiroPanelReceiver } from './PaymentSEGiroPanelReceiver';
import { usePaymentSEGiro } from './usePaymentSEGiro';
import { usePaymentSEGiroInitialFormValues } from './usePaymentSEGiroInitialFormValues';

const { ACCOUNT_FROM, RECEIVER, INFO, APPROVE } = PaymentSEGiroPanels;

type Filled = FilledForm<PaymentSEGiroFormValues>;

const headerPressEnabled = {
  [RECEIVER]: ({ values }: Filled) => Boolean(values.accountFrom),
  [INFO]: ({ errors }: Filled) => panelsAreValidUntil(INFO, fieldsSupportListSEGiro, errors),
  [APPROVE]: ({ errors }: Filled) => panelsAreValidUntil(APPROVE, fieldsSupportListSEGiro, errors),
};

/** A payment to a Bankgiro or Plusgiro number. */
export const PaymentSEFormStackGiro = (props: PaymentFormStackProps) => {
  const { payload, bankDays, sharedAmountValue } = props;
  const { tabTransferTypePaymentSlip, panelHeaderSEGiroInfo } = usePaymentLabels();
  const panelConfigs = usePanelsSEGiroConfigs();
  const stack = usePaymentStackProps({ ...props, panelConfigs });
  const submission = usePaymentSEGiro({ ...stack, payload });

  const renderPanel = (panel: PanelRecord, isEnabled: boolean, onComplete: () => void) => {
    const panelProps = { panel, isEnabled, onComplete };
    switch (panel.key) {
      case ACCOUNT_FROM:
        return <PaymentSharedPanelAccountFrom {...panelProps} />;
      case RECEIVER:
        return (
          <PaymentSEGiroPanelReceiver
            {...panelProps}
            paymentSEGiroTransferType={submission.paymentSEGiroTransferType}
            setPaymentSEGiroTransferType={submission.setPaymentSEGiroTransferType}
            payloadType={payload?.payloadType}
          />
        );
      case INFO:
        return (
          <PaymentSEGiroPanelInfo
            {...panelProps}
            currentIndex={stack.currentIndex}
            isInvoice={Boolean(payload?.externalReferences?.eFaktura)}
          />
        );
      case APPROVE:
        return (
          <PaymentSEGiroPanelApprove
            panel={panel}
            isEnabled={isEnabled}
            payload={payload}
            submission={submission}
            bankDays={bankDays}
          />
        );
      default:
        return null;
    }
  };

  return (
    <PaymentFormFrame
      {...props}
      stack={stack}
      panelConfigs={panelConfigs}
      fieldsSupportList={fieldsSupportListSEGiro}
      submission={submission}
      initialValues={usePaymentSEGiroInitialFormValues(payload, bankDays, sharedAmountValue)}
      mainPanel={{
        paymentTransferType: PaymentTransferType.PAYMENT_SLIP,
        paymentTransferTypeTitle: tabTransferTypePaymentSlip,
      }}
      renderPanel={renderPanel}
      progressAfter={{
        ...getGiroProgress(payload),
        [INFO]: () => ({ currentIndex: 4, completedIndex: 4 }),
      }}
      headerPressEnabled={headerPressEnabled}
      completedByPress={{ [INFO]: 3, [APPROVE]: 4 }}
      getNavigationLabel={useAccessibilityPanelNavigationLabelGiro(panelHeaderSEGiroInfo)}
      renderReceipt={(render) => (
        <ExtendsSEGiroReceipt receipt={submission.receipt}>{render}</ExtendsSEGiroReceipt>
      )}
    />
  );
};
