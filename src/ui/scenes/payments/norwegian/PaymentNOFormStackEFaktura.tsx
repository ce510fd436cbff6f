import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { usePaymentSharedDomesticInitialFormValues } from '~/ui/scenes/payments/domestic/usePaymentSharedDomesticInitialFormValues';
import type { FilledForm } from '~/ui/scenes/payments/frame/PaymentFormDrawer';
import {
  PaymentFormFrame,
  type PaymentFormStackProps,
} from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { isNormalSpeed } from '~/ui/scenes/payments/internal/paymentSpeedOptions';
import { useAccessibilityPanelNavigationLabelShared } from '~/ui/scenes/payments/internal/useAccessibilityPanelNavigationLabelShared';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  eFakturaProgress,
  PaymentNOEFakturaPanels,
  usePanelsNOEFakturaConfigs,
} from './invoicePanels';
import { PaymentNOEFakturaPanelAccountFrom } from './PaymentNOEFakturaPanelAccountFrom';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';
import { PaymentNOExternalPanelApprove } from './PaymentNOExternalPanelApprove';
import { usePaymentNOEFaktura } from './usePaymentNOEFaktura';

const { ACCOUNT_FROM, APPROVE } = PaymentNOEFakturaPanels;

const headerPressEnabled = {
  [APPROVE]: ({ values }: FilledForm<PaymentNOExternalFormValues>) => Boolean(values.accountFrom),
};

type Props = PaymentFormStackProps & {
  /** What the bank says of the account that the invoice names. */
  validateAccountNumberResult?: ValidateAccountNumberResult;
};

/** The payment of a Norwegian e-invoice, which says itself who is paid. */
export const PaymentNOFormStackEFaktura = ({
  validateAccountNumberResult,
  ...formProps
}: Props) => {
  const { payload, bankDays, sharedAmountValue } = formProps;
  const minimumAmount = payload?.minimumAmount;
  const { eFakturaHeader } = usePaymentLabels();
  const panelConfigs = usePanelsNOEFakturaConfigs();
  const stack = usePaymentStackProps({ ...formProps, panelConfigs });
  const submission = usePaymentNOEFaktura({ ...stack, payload });
  const initialValues: PaymentNOExternalFormValues = usePaymentSharedDomesticInitialFormValues(
    payload,
    false,
    bankDays,
    sharedAmountValue,
  );

  const renderPanel = (panel: PanelRecord, isEnabled: boolean, onComplete: () => void) => {
    switch (panel.key) {
      case ACCOUNT_FROM:
        return (
          <PaymentNOEFakturaPanelAccountFrom
            panel={panel}
            isEnabled={isEnabled}
            onComplete={onComplete}
            toBankName={payload?.toBankName}
          />
        );
      case APPROVE:
        return (
          <PaymentNOExternalPanelApprove
            panel={panel}
            isEnabled={isEnabled}
            validateAccountNumberResult={validateAccountNumberResult}
            // Whatever was chosen, an invoice is paid at the normal speed.
            paymentSpeedOptionFilter={isNormalSpeed}
            saveForLater={submission.saveForLater}
            onChangeSaveForLater={submission.onChangeSaveForLater}
            userCanSaveForLater={false}
            bankDays={bankDays}
            addToGiroPaymentService={submission.createAvtalegiroAgreement}
            onChangeAddToGiroPaymentService={submission.onChangeCreateAvtalegiroAgreement}
          />
        );
      default:
        return null;
    }
  };

  return (
    <PaymentFormFrame
      {...formProps}
      stack={stack}
      panelConfigs={panelConfigs}
      // Only with a minimum is the amount the customer's choice.
      opening={{ currentIndex: minimumAmount ? 0 : 1, completedIndex: 0 }}
      submission={submission}
      initialValues={initialValues}
      mainPanel={{
        paymentTransferType: PaymentTransferType.EFAKTURA_NO,
        paymentTransferTypeTitle: eFakturaHeader,
        minimumAmount,
        forceMinimumAmount: false,
      }}
      renderPanel={renderPanel}
      progressAfter={eFakturaProgress}
      headerPressEnabled={headerPressEnabled}
      completedByPress={{ [APPROVE]: 2 }}
      getNavigationLabel={useAccessibilityPanelNavigationLabelShared()}
    />
  );
};
