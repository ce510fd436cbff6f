import { useState } from 'react';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentSharedPanelAccountFrom } from '~/ui/scenes/payments/account-from/PaymentSharedPanelAccountFrom';
import { usePaymentSharedDomesticInitialFormValues } from '~/ui/scenes/payments/domestic/usePaymentSharedDomesticInitialFormValues';
import {
  PaymentFormFrame,
  type PaymentFormStackProps,
} from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { getGiroProgress } from '~/ui/scenes/payments/internal/getGiroProgress';
import { hasOwnNotes } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { isNormalSpeed } from '~/ui/scenes/payments/internal/paymentSpeedOptions';
import { useAccessibilityPanelNavigationLabelGiro } from '~/ui/scenes/payments/internal/useAccessibilityPanelNavigationLabelGiro';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentGiroPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { AutoFillTransactionNoteSenderExternalNO } from './AutoFillTransactionNoteSenderExternalNO';
import {
  externalHeaderPressEnabled,
  fieldsSupportListNOExternal,
  PaymentNOExternalPanels,
  usePanelsNOExternalConfigs,
} from './externalPanels';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';
import { PaymentNOExternalPanelAccountTo } from './PaymentNOExternalPanelAccountTo';
import { PaymentNOExternalPanelApprove } from './PaymentNOExternalPanelApprove';
import { PaymentNOExternalPanelInfo } from './PaymentNOExternalPanelInfo';
import { usePaymentNOExternal } from './usePaymentNOExternal';

const { ACCOUNT_FROM, ACCOUNT_TO, INFO, APPROVE } = PaymentNOExternalPanels;

type Props = PaymentFormStackProps & {
  /** What the bank says of the account that the payment was opened with. */
  defaultValidateAccountNumberResult?: ValidateAccountNumberResult;
};

/** A payment to any Norwegian account, with a KID or a message. */
export const PaymentNOFormStackExternal = ({
  defaultValidateAccountNumberResult,
  ...formProps
}: Props) => {
  const { payload, bankDays, sharedAmountValue } = formProps;
  const { tabTransferTypeNOExternal, panelHeaderNOExternalInfo } = usePaymentLabels();
  const panelConfigs = usePanelsNOExternalConfigs();
  const stack = usePaymentStackProps({ ...formProps, panelConfigs });
  const submission = usePaymentNOExternal({ ...stack, payload });
  const [receiver, setReceiver] = useState(defaultValidateAccountNumberResult);
  const isEdit = payload?.payloadType === PaymentPayloadType.EDIT_FUTURE;
  const giroProgress = getGiroProgress(payload);
  // Money leaves on any day; the bank forwards it on the next one on which it works.
  const initialValues: PaymentNOExternalFormValues = usePaymentSharedDomesticInitialFormValues(
    payload,
    false,
    [],
    sharedAmountValue,
  );

  const renderPanel = (panel: PanelRecord, isEnabled: boolean, onComplete: () => void) => {
    const panelProps = { panel, isEnabled, validateAccountNumberResult: receiver };
    switch (panel.key) {
      case ACCOUNT_FROM:
        return (
          <PaymentSharedPanelAccountFrom
            panel={panel}
            isEnabled={isEnabled}
            onComplete={onComplete}
          />
        );
      case ACCOUNT_TO:
        return (
          <PaymentNOExternalPanelAccountTo
            {...panelProps}
            onComplete={() => {
              // The agreement was meant for the former receiver.
              submission.onChangeCreateGiroAgreement(false);
              onComplete();
            }}
            domesticTransferType={submission.domesticTransferType}
            setDomesticTransferType={submission.setDomesticTransferType}
            setValidateAccountNumberResult={setReceiver}
            isEdit={isEdit}
          />
        );
      case INFO:
        return (
          <PaymentNOExternalPanelInfo
            {...panelProps}
            onComplete={() => {
              submission.onChangeCreateGiroAgreement(false);
              submission.onChangeSaveForLater(false);
              onComplete();
            }}
            currentIndex={stack.currentIndex}
            isEdit={isEdit}
          />
        );
      case APPROVE:
        return (
          <PaymentNOExternalPanelApprove
            {...panelProps}
            saveForLater={submission.saveForLater}
            onChangeSaveForLater={submission.onChangeSaveForLater}
            userCanSaveForLater={!payload?.voucher && !isEdit}
            // The speed of a payment to come stays as it is.
            paymentSpeedOptionFilter={isEdit ? isNormalSpeed : undefined}
            bankDays={bankDays}
            addToGiroPaymentService={submission.createGiroAgreementFromFlow}
            onChangeAddToGiroPaymentService={submission.onChangeCreateGiroAgreement}
          >
            <AutoFillTransactionNoteSenderExternalNO
              active={hasOwnNotes(payload)}
              accountNumberInformationName={receiver?.name}
            />
          </PaymentNOExternalPanelApprove>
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
      fieldsSupportList={fieldsSupportListNOExternal}
      submission={submission}
      initialValues={initialValues}
      mainPanel={{
        paymentTransferType: PaymentTransferType.EXTERNAL_NO,
        paymentTransferTypeTitle: tabTransferTypeNOExternal,
      }}
      renderPanel={renderPanel}
      progressAfter={{
        [ACCOUNT_FROM]: giroProgress[PaymentGiroPanels.ACCOUNT_FROM],
        [ACCOUNT_TO]: giroProgress[PaymentGiroPanels.RECEIVER],
        [INFO]: () => ({ currentIndex: 4, completedIndex: 4 }),
      }}
      headerPressEnabled={externalHeaderPressEnabled}
      completedByPress={{ [INFO]: 3, [APPROVE]: 4 }}
      getNavigationLabel={useAccessibilityPanelNavigationLabelGiro(panelHeaderNOExternalInfo)}
    />
  );
};
