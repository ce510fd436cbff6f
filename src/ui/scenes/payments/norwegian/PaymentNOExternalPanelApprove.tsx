import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import {
  type DomesticPanelApproveProps,
  PaymentSharedDomesticPanelApprove,
} from '~/ui/scenes/payments/approve-panel/PaymentSharedDomesticPanelApprove';
import type { PaymentSpeedOption } from '~/ui/scenes/payments/internal/paymentSpeedOptions';
import { PaymentV2AddToGiroPaymentServiceSwitch } from './PaymentV2AddToGiroPaymentServiceSwitch';

type Props = Omit<
  DomesticPanelApproveProps,
  'internalTransfer' | 'ignoreBankDays' | 'hasTransactionNoteReceiver'
> & {
  validateAccountNumberResult?: ValidateAccountNumberResult;
  addToGiroPaymentService: boolean;
  onChangeAddToGiroPaymentService: (addToGiroPaymentService: boolean) => void;
};

const isNotExpress = ({ type }: PaymentSpeedOption) =>
  type !== MoneyTransferPaymentSpeedType.EXPRESS;

/** A payment is either kept for later or comes with an agreement: each switch locks the other. */
export const PaymentNOExternalPanelApprove = ({
  validateAccountNumberResult: receiver,
  addToGiroPaymentService,
  onChangeAddToGiroPaymentService,
  paymentSpeedOptionFilter,
  ...panelProps
}: Props) => {
  const kid = useFormField<string>('kid').value;
  return (
    <PaymentSharedDomesticPanelApprove
      {...panelProps}
      internalTransfer={false}
      ignoreBankDays
      hasTransactionNoteReceiver={false}
      paymentSpeedOptionFilter={
        paymentSpeedOptionFilter ?? (kid || receiver?.isKidRequired ? isNotExpress : undefined)
      }
      saveForLaterDisableState={addToGiroPaymentService}
      moreFields={
        kid &&
        receiver?.isAvtaleGiroSupported && (
          <PaymentV2AddToGiroPaymentServiceSwitch
            addToGiroPaymentService={addToGiroPaymentService}
            onValueChange={onChangeAddToGiroPaymentService}
            disabled={panelProps.saveForLater}
          />
        )
      }
    />
  );
};
