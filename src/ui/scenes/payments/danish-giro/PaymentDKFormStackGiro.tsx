import { useState } from 'react';
import { isGiroTypeDK } from '~/api/guards/giroGuards';
import type { GiroTypeDK } from '~/api/types/enums';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import type { FilledForm } from '~/ui/scenes/payments/frame/PaymentFormDrawer';
import {
  PaymentFormFrame,
  type PaymentFormStackProps,
} from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { getGiroProgress } from '~/ui/scenes/payments/internal/getGiroProgress';
import { panelsAreValidUntil } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { useAccessibilityPanelNavigationLabelGiro } from '~/ui/scenes/payments/internal/useAccessibilityPanelNavigationLabelGiro';
import { useAutoFilledNote } from '~/ui/scenes/payments/internal/useAutoFilledNote';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { GiroPanelAccountFrom } from './GiroPanelAccountFrom';
import { hasVerificationFields } from './giroFields';
import {
  fieldsSupportListDKGiro,
  getOpeningFields,
  PaymentDKGiroPanels,
  usePanelsDKGiroConfigs,
} from './giroPanels';
import { InfoRowCounter } from './InfoRowCounter';
import type { PaymentDKGiroFormValues } from './PaymentDKGiroFormValues';
import { PaymentDKGiroPanelApprove } from './PaymentDKGiroPanelApprove';
import { PaymentDKGiroPanelInfo } from './PaymentDKGiroPanelInfo';
import { PaymentDKGiroPanelReceiver } from './PaymentDKGiroPanelReceiver';
import { useCreditorName } from './useCreditorName';
import { usePaymentDKGiro } from './usePaymentDKGiro';
import { usePaymentDKGiroInitialFormValues } from './usePaymentDKGiroInitialFormValues';

const { ACCOUNT_FROM, RECEIVER, INFO, APPROVE } = PaymentDKGiroPanels;

const headerPressEnabled = {
  [RECEIVER]: ({ values }: FilledForm<PaymentDKGiroFormValues>) => Boolean(values.accountFrom),
  [APPROVE]: ({ errors }: FilledForm<PaymentDKGiroFormValues>) =>
    panelsAreValidUntil(APPROVE, fieldsSupportListDKGiro, errors),
};

type AutoFilledOwnTextProps = {
  /** The payment came with a text of its own, or is one to come, whose text can't be changed. */
  hasOwnNote: boolean;
};

/**
 * Lies beside the panels: a slip with a panel more draws the approval anew, which would forget that the
 * customer has written the text, or deleted it.
 */
const AutoFilledOwnText = ({ hasOwnNote }: AutoFilledOwnTextProps) => {
  const { transactionNoteSenderAutoFill } = usePaymentLabels();
  const { getValue } = useFormValues();
  const { creditorName } = useCreditorName(
    getValue('giroType') as GiroTypeDK,
    getValue('creditor') as string | undefined,
  );
  useAutoFilledNote({
    id: 'giroDkNoteSender',
    template: transactionNoteSenderAutoFill,
    message: (getValue('name') as string | undefined) || creditorName,
    isOff: hasOwnNote,
  });
  return null;
};

/** The payment of a Danish slip. */
export const PaymentDKFormStackGiro = (props: PaymentFormStackProps) => {
  const { payload, bankDays, sharedAmountValue } = props;
  const { tabTransferTypePaymentSlip, giroInformationHeader } = usePaymentLabels();
  const openedGiroType = payload?.values?.giroType;
  const [hasInfoPanel, setInfoPanelSupport] = useState(
    isGiroTypeDK(openedGiroType) && hasVerificationFields(openedGiroType),
  );
  const [infoRowCount, setInfoRowCount] = useState(7);
  const panelConfigs = usePanelsDKGiroConfigs(hasInfoPanel, infoRowCount);
  const progressAfter = getGiroProgress(payload);
  const lastIndex = panelConfigs.length - 1;
  const stack = usePaymentStackProps({ ...props, panelConfigs });
  const submission = usePaymentDKGiro({ ...stack, payload });
  const { paymentDKGiroTransferType, setPaymentDKGiroTransferType } = submission;
  const isEditFuturePaymentModeEnabled = payload?.payloadType === PaymentPayloadType.EDIT_FUTURE;

  const openPanelAfterReceiver = () => {
    const { currentIndex, completedIndex } = progressAfter[RECEIVER]();
    stack.setCurrentIndex(currentIndex);
    stack.setCompletedIndex(completedIndex);
  };

  const renderPanel = (panel: PanelRecord, isEnabled: boolean, onComplete: () => void) => {
    const panelProps = { panel, isEnabled, isEditFuturePaymentModeEnabled };
    const receiverProps = {
      paymentDKGiroTransferType,
      setPaymentDKGiroTransferType,
      setInfoPanelSupport,
    };
    switch (panel.key) {
      case ACCOUNT_FROM:
        return (
          <GiroPanelAccountFrom
            panel={panel}
            isEnabled={isEnabled}
            onComplete={onComplete}
            receiver={stack.completedIndex > 1 ? undefined : payload?.receiver}
            receiverProps={{ ...receiverProps, onComplete: openPanelAfterReceiver }}
          />
        );
      case RECEIVER:
        return (
          <PaymentDKGiroPanelReceiver {...panelProps} {...receiverProps} onComplete={onComplete} />
        );
      case INFO:
        return <PaymentDKGiroPanelInfo {...panelProps} currentIndex={stack.currentIndex} />;
      case APPROVE:
        return (
          <PaymentDKGiroPanelApprove
            {...panelProps}
            saveForLater={submission.saveForLater}
            onChangeSaveForLater={submission.onChangeSaveForLater}
            userCanSaveForLater={!payload?.voucher}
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
      fieldsSupportList={getOpeningFields(openedGiroType, isEditFuturePaymentModeEnabled)}
      submission={submission}
      initialValues={usePaymentDKGiroInitialFormValues(payload, bankDays, sharedAmountValue)}
      mainPanel={{
        paymentTransferType: PaymentTransferType.PAYMENT_SLIP,
        paymentTransferTypeTitle: tabTransferTypePaymentSlip,
      }}
      renderPanel={renderPanel}
      progressAfter={progressAfter}
      headerPressEnabled={headerPressEnabled}
      completedByPress={{ [INFO]: 3, [APPROVE]: lastIndex }}
      getNavigationLabel={useAccessibilityPanelNavigationLabelGiro(giroInformationHeader)}
    >
      <InfoRowCounter onChange={setInfoRowCount} />
      <AutoFilledOwnText
        hasOwnNote={isEditFuturePaymentModeEnabled || Boolean(payload?.values?.giroDkNoteSender)}
      />
    </PaymentFormFrame>
  );
};
