import type { FormApi } from 'final-form';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useForm } from 'react-final-form';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { type PanelRecord, PositionState } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  PaymentFormFrame,
  type PaymentFormStackProps,
} from '~/ui/scenes/payments/frame/PaymentFormFrame';
import { usePaymentStackProps } from '~/ui/scenes/payments/frame/usePaymentStackProps';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { FirstForeignValidation } from './FirstForeignValidation';
import { ForeignRowCounter } from './ForeignRowCounter';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import {
  fieldsSupportListSharedForeign,
  foreignHeaderPressEnabled,
  getForeignProgress,
  initialForeignRowCounts,
  PaymentSharedForeignPanels,
  usePanelsSharedForeignConfigs,
} from './foreignPanels';
import { PaymentSharedForeignPanelAccountFrom } from './PaymentSharedForeignPanelAccountFrom';
import { PaymentSharedForeignPanelAccountTo } from './PaymentSharedForeignPanelAccountTo';
import { PaymentSharedForeignPanelApprove } from './PaymentSharedForeignPanelApprove';
import { PaymentSharedForeignPanelBankInfo } from './PaymentSharedForeignPanelBankInfo';
import { PaymentSharedForeignPanelRecipientInfo } from './PaymentSharedForeignPanelRecipientInfo';
import { useAccessibilityPanelNavigationLabelSharedForeign } from './useAccessibilityPanelNavigationLabelSharedForeign';
import { useForeignSteps } from './useForeignSteps';
import { usePaymentSharedForeign } from './usePaymentSharedForeign';
import { usePaymentSharedForeignInitialFormValues } from './usePaymentSharedForeignInitialFormValues';

const { ACCOUNT_FROM, ACCOUNT_TO, BANK_INFO, RECIPIENT_INFO, APPROVE } = PaymentSharedForeignPanels;

type ForeignForm = FormApi<ForeignTransferFormValues>;

/** Lets the payment submit its form, which lies inside. */
const FormHandle = ({ ref }: { ref: Ref<ForeignForm> }) => {
  const form = useForm<ForeignTransferFormValues>('FormHandle');
  useImperativeHandle(ref, () => form, [form]);
  return null;
};

/** After a change that may have mended them, the faults of a refused step are looked for again. */
const useRepeatedCheck = (getForm: () => ForeignForm | null) => {
  const [checkCount, setCheckCount] = useState(0);
  const repeat = useEffectEvent(() => {
    const form = getForm();
    if (form?.getState().submitFailed) {
      void form.submit();
    }
  });
  // By then the form knows the new answer, and what to do when it is submitted.
  useEffect(() => {
    if (checkCount > 0) {
      repeat();
    }
  }, [checkCount]);
  return () => setCheckCount((count) => count + 1);
};

/** A transfer abroad. The bank checks it step by step, and says what each step has to ask for. */
export const PaymentSharedFormStackForeign = (props: PaymentFormStackProps) => {
  const { payload, sharedAmountValue } = props;
  const { payloadType, futurePaymentCombinedKey } = payload ?? {};
  const { tabTransferTypeForeign } = usePaymentLabels();
  const formRef = useRef<ForeignForm>(null);
  const [rowCounts, setRowCounts] = useState(initialForeignRowCounts);
  const [response, setResponse] = useState<ValidateForeignTransferResponse>();
  const [automaticallyChangedDate, setAutomaticallyChangedDate] = useState(false);
  const validation = {
    validateForeignTransferResponse: response,
    updateValidateForeignTransferResponse: setResponse,
    automaticallyChangedDate,
    setAutomaticallyChangedDate,
    futurePaymentCombinedKey,
  };

  const panelConfigs = usePanelsSharedForeignConfigs(rowCounts);
  const stack = usePaymentStackProps({ ...props, panelConfigs });
  const { currentIndex, completedIndex } = stack;
  const submission = usePaymentSharedForeign({
    ...stack,
    payload,
    validateForeignTransferResponse: response,
  });
  const { amountRefusal, submitAmount, submitStep } = useForeignSteps(stack, validation);
  const panelValidationCheck = useRepeatedCheck(() => formRef.current);

  const leaveAmount = () => {
    const form = formRef.current;
    if (!form || (response && completedIndex === 0)) {
      stack.onNextButtonPress();
    } else if (form.getState().hasValidationErrors) {
      // What is missing lies ahead, and can't be filled in from here.
      void submitAmount(form.getState().values, form);
    } else {
      void form.submit();
    }
  };

  const pressPanel = ({ key, positionState }: PanelRecord, index: number) => {
    const isNext = positionState === PositionState.NEXTUP;
    if (isNext && (key === RECIPIENT_INFO || key === APPROVE)) {
      void formRef.current?.submit();
      return;
    }
    stack.onStackPanelDrawerChange(index);
    if (isNext && key === BANK_INFO) {
      stack.setCompletedIndex(index);
    }
  };

  const renderPanel = (panel: PanelRecord, isEnabled: boolean, onComplete: () => void) => {
    if (!response) {
      return null;
    }
    const panelProps = { panel, isEnabled };
    const checkedProps = {
      ...panelProps,
      payloadType,
      validation: { ...validation, validateForeignTransferResponse: response },
    };
    const infoProps = { ...checkedProps, currentIndex, panelValidationCheck };
    switch (panel.key) {
      case ACCOUNT_FROM:
        return <PaymentSharedForeignPanelAccountFrom {...checkedProps} onComplete={onComplete} />;
      case ACCOUNT_TO:
        return <PaymentSharedForeignPanelAccountTo {...checkedProps} onComplete={onComplete} />;
      case BANK_INFO:
        return <PaymentSharedForeignPanelBankInfo {...infoProps} />;
      case RECIPIENT_INFO:
        return <PaymentSharedForeignPanelRecipientInfo {...infoProps} />;
      case APPROVE:
        return (
          <PaymentSharedForeignPanelApprove
            {...panelProps}
            saveForLater={submission.saveForLater}
            onChangeSaveForLater={submission.onChangeSaveForLater}
            userCanSaveForLater={
              !payload?.voucher && payloadType !== PaymentPayloadType.EDIT_FUTURE
            }
          />
        );
      default:
        return null;
    }
  };

  return (
    <PaymentFormFrame<ForeignTransferFormValues>
      {...props}
      stack={stack}
      panelConfigs={panelConfigs}
      fieldsSupportList={fieldsSupportListSharedForeign}
      submission={submission}
      initialValues={usePaymentSharedForeignInitialFormValues(payload, response, sharedAmountValue)}
      nextAmount={sharedAmountValue}
      mainPanel={{
        paymentTransferType: PaymentTransferType.FOREIGN,
        paymentTransferTypeTitle: tabTransferTypeForeign,
        showCurrencySelector: true,
        currencyCodes:
          response?.options.currencyCode.map(({ value }) => ({ currencyCode: value })) ?? [],
        onNextButtonPress: leaveAmount,
        refusal: amountRefusal ?? submission.refusal,
      }}
      submitStep={submitStep}
      renderPanel={renderPanel}
      progressAfter={getForeignProgress(payload)}
      headerPressEnabled={foreignHeaderPressEnabled}
      onPanelPress={pressPanel}
      getNavigationLabel={useAccessibilityPanelNavigationLabelSharedForeign()}
      collapsedStackEnabled
    >
      <FormHandle ref={formRef} />
      <FirstForeignValidation payload={payload} validation={validation} />
      {response && <ForeignRowCounter onChange={setRowCounts} />}
    </PaymentFormFrame>
  );
};
