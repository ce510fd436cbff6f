import type { FormApi, SubmissionErrors } from 'final-form';
import { useState } from 'react';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { AnsweredForeignValidation, ForeignValidation } from './ForeignValidation';
import { ForeignFormDescriptionKeys, getSectionErrors } from './foreignFormSections';
import { ForeignPanelIndex } from './foreignPanels';
import { useCutOffTimeDialog } from './useCutOffTimeDialog';
import { useForeignTransferSubmitHandlerPv2 } from './useForeignTransferSubmitHandlerPv2';

const { AMOUNT, BANK_INFO, RECIPIENT_INFO } = ForeignFormDescriptionKeys;

type Validation = ForeignValidation &
  Pick<AnsweredForeignValidation, 'setAutomaticallyChangedDate'>;
type Step = (
  values: ForeignTransferFormValues,
  form: FormApi<ForeignTransferFormValues>,
) => Promise<SubmissionErrors>;

/** What the bank checks before the customer goes on from the amount, the bank and the recipient. */
export const useForeignSteps = (
  {
    currentIndex,
    completedIndex,
    setCurrentIndex,
    setCompletedIndex,
    openStack,
    onNextButtonPress,
  }: PaymentStackProps,
  validation: Validation,
) => {
  const { setShouldShowCutOffTimeDialog, tellAboutMovedDate } = useCutOffTimeDialog();
  const stepValidation = {
    ...validation,
    setAutomaticallyChangedDate: (isChanged: boolean) => {
      if (completedIndex >= ForeignPanelIndex.BANK_INFO) {
        setShouldShowCutOffTimeDialog(true);
      }
      validation.setAutomaticallyChangedDate(isChanged);
    },
  };
  const amountStep = useForeignTransferSubmitHandlerPv2({ ...stepValidation, errorScene: AMOUNT });
  const bankStep = useForeignTransferSubmitHandlerPv2({ ...stepValidation, errorScene: BANK_INFO });
  const recipientStep = useForeignTransferSubmitHandlerPv2({
    ...stepValidation,
    errorScene: RECIPIENT_INFO,
  });

  const [amountRefusal, setAmountRefusal] = useState<{ amount: number; text?: string }>();

  /** Why the bank refuses an amount stands beneath it, and not in the form, which could go on. */
  const submitAmount: Step = async (values, form) => {
    const errors = await amountStep.foreignSubmitHandler({
      values,
      form,
      onPassed: ({ result }) => {
        const isRecipientOpen = completedIndex === ForeignPanelIndex.RECIPIENT_INFO;
        if (isRecipientOpen && getSectionErrors(result.errors ?? [], RECIPIENT_INFO)) {
          // From here the next step would be the approval, of a transfer that the bank refuses.
          openStack();
          setCurrentIndex(ForeignPanelIndex.RECIPIENT_INFO);
        } else {
          onNextButtonPress();
        }
      },
    });
    setAmountRefusal(errors && { amount: values.amount, text: errors.amount });
    return undefined;
  };

  const submitBankInfo: Step = (values, form) =>
    bankStep.foreignSubmitHandler({
      values,
      form,
      onPassed: () => {
        setCurrentIndex(ForeignPanelIndex.RECIPIENT_INFO);
        setCompletedIndex(ForeignPanelIndex.RECIPIENT_INFO);
      },
    });

  const submitRecipientInfo: Step = (values, form) =>
    recipientStep.foreignSubmitHandler({
      values,
      form,
      onAnswered: () => {
        if (currentIndex !== completedIndex) {
          setCurrentIndex(completedIndex);
        }
      },
      onPassed: (_, isDateMoved) => {
        setCurrentIndex(ForeignPanelIndex.APPROVE);
        if (isDateMoved) {
          tellAboutMovedDate(!validation.automaticallyChangedDate);
        }
      },
    });

  const getStep = (): Step | undefined => {
    if (currentIndex === ForeignPanelIndex.MAIN) {
      return submitAmount;
    }
    return {
      [ForeignPanelIndex.BANK_INFO]: submitBankInfo,
      [ForeignPanelIndex.RECIPIENT_INFO]: submitRecipientInfo,
    }[completedIndex];
  };
  const submitStep: Step = async (values, form) => getStep()?.(values, form);
  return { amountRefusal, submitAmount, submitStep };
};
