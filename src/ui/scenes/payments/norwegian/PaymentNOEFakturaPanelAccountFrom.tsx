import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentSharedPanelAccountFrom } from '~/ui/scenes/payments/account-from/PaymentSharedPanelAccountFrom';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  /** Who has sent the invoice. */
  toBankName?: string;
};

/** The account that the invoice is paid from; its header also tells who is paid. */
export const PaymentNOEFakturaPanelAccountFrom = ({ toBankName, ...panelProps }: Props) => {
  const { accountTo, transferTypeKidLabel } = usePaymentLabels();
  const { safelyFormatAccountNumber } = useSafelyFormatting();
  const accountFrom = useFormField<string>('accountFrom').value;
  const giroNumber = useFormField<string>('giroNumberNO').value;
  const kid = useFormField<string>('kid').value;
  return (
    <PaymentSharedPanelAccountFrom
      {...panelProps}
      moreHeaderRows={
        accountFrom
          ? [
              { label: accountTo, value: toBankName },
              { value: safelyFormatAccountNumber(giroNumber), numeric: true, subtleValue: true },
              { label: transferTypeKidLabel, value: kid },
            ]
          : undefined
      }
    />
  );
};
