import { useForm } from 'react-final-form';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentSharedPanelAccountFrom } from '~/ui/scenes/payments/account-from/PaymentSharedPanelAccountFrom';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { AnsweredForeignValidation } from './ForeignValidation';
import { ForeignFormDescriptionKeys } from './foreignFormSections';
import { useForeignTransferSubmitHandlerPv2 } from './useForeignTransferSubmitHandlerPv2';
import { useNewFeeEstimate } from './useNewFeeEstimate';

export type ForeignPanelProps = {
  panel: PanelRecord;
  isEnabled: boolean;
  payloadType?: PaymentPayloadType;
  validation: AnsweredForeignValidation;
};

/** The account that is paid from. A transfer that came with its receiver is then checked as a whole. */
export const PaymentSharedForeignPanelAccountFrom = ({
  panel,
  isEnabled,
  payloadType,
  validation,
  onComplete,
}: ForeignPanelProps & { onComplete: () => void }) => {
  const form = useForm<ForeignTransferFormValues>('PaymentSharedForeignPanelAccountFrom');
  const { foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    ...validation,
    errorScene: ForeignFormDescriptionKeys.AMOUNT,
  });
  const estimateAnew = useNewFeeEstimate(validation);
  const checkAndComplete = () =>
    void foreignSubmitHandler({ values: form.getState().values, form, onAnswered: onComplete });
  const complete = () => {
    onComplete();
    estimateAnew();
  };
  return (
    <PaymentSharedPanelAccountFrom
      panel={panel}
      isEnabled={isEnabled}
      onComplete={payloadType === PaymentPayloadType.SHORTCUT ? checkAndComplete : complete}
    />
  );
};
