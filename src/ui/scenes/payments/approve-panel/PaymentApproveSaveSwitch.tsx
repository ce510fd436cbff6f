import { View } from 'react-native';
import {
  BoxInputSwitch,
  type BoxInputSwitchProps,
} from '~/ui/components/form/box-inputs/BoxInputSwitch';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Props = Pick<BoxInputSwitchProps, 'border' | 'disabled' | 'stretchBorder'> & {
  label: string;
  savePayment: boolean;
  onValueChange: (savePayment: boolean) => void;
  /** No touches while the payment is being approved. */
  swipeApproveBlockUI?: boolean;
};

/** Keeps the payment in the outbox instead of sending it. */
export const PaymentApproveSaveSwitch = ({
  label,
  savePayment,
  onValueChange,
  swipeApproveBlockUI = false,
  ...rowProps
}: Props) => {
  const { saveForLaterSwitchLabel } = usePaymentLabels();
  return (
    <View pointerEvents={swipeApproveBlockUI ? 'none' : 'auto'}>
      <BoxInputSwitch
        {...rowProps}
        title={label}
        titleIcon="saveDisk"
        value={savePayment}
        accessibilityLabel={saveForLaterSwitchLabel}
        onValueChange={() => onValueChange(!savePayment)}
      />
    </View>
  );
};
