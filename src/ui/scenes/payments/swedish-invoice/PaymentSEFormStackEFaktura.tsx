import { useEffect, useState } from 'react';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentSharedPanelAccountFrom } from '~/ui/scenes/payments/account-from/PaymentSharedPanelAccountFrom';
import type { FilledForm } from '~/ui/scenes/payments/frame/PaymentFormDrawer';
import {
  PaymentFormFrame,
  type PaymentFormStackProps,
} from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { panelsAreValidUntil } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { useAccessibilityPanelNavigationLabelShared } from '~/ui/scenes/payments/internal/useAccessibilityPanelNavigationLabelShared';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import type { PaymentSEGiroFormValues } from '~/ui/scenes/payments/swedish-giro/PaymentSEGiroFormValues';
import { PaymentSEGiroPanelApprove } from '~/ui/scenes/payments/swedish-giro/PaymentSEGiroPanelApprove';
import { usePaymentSEGiro } from '~/ui/scenes/payments/swedish-giro/usePaymentSEGiro';
import { usePaymentSEGiroInitialFormValues } from '~/ui/scenes/payments/swedish-giro/usePaymentSEGiroInitialFormValues';
import {
  eFakturaProgress,
  fieldsSupportListSEEFaktura,
  PaymentSEEFakturaPanels,
  usePanelsSEEfakturaConfigs,
} from './invoicePanels';
import { PaymentSEEFakturaPanelInfo } from './PaymentSEEFakturaPanelInfo';
import { useExtraRowCount, useInvoiceRows } from './useInvoiceRows';

const { ACCOUNT_FROM, INFO, APPROVE } = PaymentSEEFakturaPanels;
/** The account is all that isn't settled yet. */
const opening = { currentIndex: 1, completedIndex: 0 };

const headerPressEnabled = {
  [INFO]: ({ values }: FilledForm<PaymentSEGiroFormValues>) => Boolean(values.accountFrom),
  [APPROVE]: ({ values, errors }: FilledForm<PaymentSEGiroFormValues>) =>
    Boolean(values.accountFrom) &&
    panelsAreValidUntil(APPROVE, fieldsSupportListSEEFaktura, errors),
};

type AccountFromProps = { panel: PanelRecord; isEnabled: boolean; onComplete: () => void };

const EFakturaPanelAccountFrom = ({
  currentIndex,
  ...panelProps
}: AccountFromProps & { currentIndex: number }) => (
  <PaymentSharedPanelAccountFrom
    {...panelProps}
    moreHeaderRows={useInvoiceRows()}
    isHeaderHidden={panelProps.panel.index === currentIndex}
  />
);

/** Outside the form, which holds the values, nobody knows how high the account's header has to be. */
const ExtraRowCounter = ({ onChange }: { onChange: (count: number) => void }) => {
  const count = useExtraRowCount();
  useEffect(() => onChange(count), [count, onChange]);
  return null;
};

/** The payment of a Swedish e-invoice, which says itself who is paid, and for what. */
export const PaymentSEFormStackEFaktura = (props: PaymentFormStackProps) => {
  const { payload, bankDays, sharedAmountValue } = props;
  const { eFakturaHeader } = usePaymentLabels();
  const [extraRows, setExtraRows] = useState(0);
  const panelConfigs = usePanelsSEEfakturaConfigs(payload, extraRows);
  const lastIndex = panelConfigs.length - 1;
  const stack = usePaymentStackProps({ ...props, panelConfigs });
  const submission = usePaymentSEGiro({
    ...stack,
    payload,
    paymentTransferType: PaymentTransferType.EFAKTURA_SE,
  });
  const isEdit = payload?.payloadType === PaymentPayloadType.EDIT_FUTURE;

  const renderPanel = (panel: PanelRecord, isEnabled: boolean, onComplete: () => void) => {
    const panelProps = { panel, isEnabled, onComplete, currentIndex: stack.currentIndex };
    switch (panel.key) {
      case ACCOUNT_FROM:
        return <EFakturaPanelAccountFrom {...panelProps} />;
      case INFO:
        return (
          <PaymentSEEFakturaPanelInfo
            {...panelProps}
            // Without any, the form could never be sent.
            canEdit={isEdit || !payload?.values?.advisText}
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
      opening={opening}
      submission={submission}
      initialValues={usePaymentSEGiroInitialFormValues(payload, bankDays, sharedAmountValue)}
      mainPanel={{
        paymentTransferType: PaymentTransferType.PAYMENT_SLIP,
        paymentTransferTypeTitle: eFakturaHeader,
      }}
      renderPanel={renderPanel}
      progressAfter={eFakturaProgress}
      headerPressEnabled={headerPressEnabled}
      completedByPress={{ [INFO]: 3, [APPROVE]: lastIndex }}
      getNavigationLabel={useAccessibilityPanelNavigationLabelShared()}
    >
      <ExtraRowCounter onChange={setExtraRows} />
    </PaymentFormFrame>
  );
};
