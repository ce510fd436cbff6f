import { type ReactNode, startTransition, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { BankDay } from '~/api/types/payments';
import type { PaymentFormStackProps } from '~/ui/scenes/payments/frame/PaymentFormFrame';
import {
  PaymentScreenBlocker,
  useScreenBlocker,
} from '~/ui/scenes/payments/frame/PaymentScreenBlocker';
import { PaymentV2Background } from '~/ui/scenes/payments/frame/PaymentV2Background';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { PaymentSharedTabs } from './PaymentSharedTabs';
import { canChooseType, getInitialTab, type PaymentTypeTab } from './paymentTypeTabs';
import { useSharedAmount } from './useSharedAmount';

export type CountryPaymentsProps = { payload?: PaymentPayload; bankDays: readonly BankDay[] };

type Props = CountryPaymentsProps & {
  tabs: readonly PaymentTypeTab[];
  /** Shown first, unless the payment was opened for another kind. */
  defaultType: PaymentTransferType;
  /** When the payment was opened without a kind, unless something else is said. */
  showTabs?: boolean;
  renderForm: (type: PaymentTransferType, form: PaymentFormStackProps) => ReactNode;
};

/** The kinds of payments of one country, of which one form is shown. */
export const CountryPayments = ({
  payload,
  bankDays,
  tabs,
  defaultType,
  showTabs = canChooseType(payload),
  renderForm,
}: Props) => {
  const [selectedType, setSelectedType] = useState(() => getInitialTab(payload, defaultType));
  const [sharedAmountValue, setSharedAmount] = useSharedAmount(payload);
  const { screenBlockAnimatedValue, onBlockScreenChange } = useScreenBlocker();
  const stackVisibleAnimatedValue = useSharedValue(0);
  return (
    <PaymentV2Background>
      {renderForm(selectedType, {
        payload,
        bankDays,
        stackVisibleAnimatedValue,
        onBlockScreenChange,
        sharedAmountValue,
        // The key shows at once; the other kinds of payments can wait for its digit.
        onAmountInputChange: (amount) => startTransition(() => setSharedAmount(amount)),
      })}
      {showTabs && (
        <PaymentSharedTabs
          paymentTypeTabs={tabs}
          selectedTransferType={selectedType}
          stackVisibleAnimatedValue={stackVisibleAnimatedValue}
          onPress={setSelectedType}
        />
      )}
      <PaymentScreenBlocker screenBlockAnimatedValue={screenBlockAnimatedValue} />
    </PaymentV2Background>
  );
};
