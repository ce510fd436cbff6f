import { useEffect, useEffectEvent } from 'react';
import { assertExists } from '~/base/assertExists';
import { formatWithTypedDecimals } from '~/content/formatting/formatCurrency';
import { useIntl } from '~/content/formatting/useIntl';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { PaymentSharedPanelMainScreenReader } from './PaymentSharedPanelMainScreenReader';
import { PaymentSharedPanelMainView } from './PaymentSharedPanelMainView';

export type PaymentSharedPanelMainProps = {
  onNextButtonPress: () => void;
  /** Brings the amount back on top. */
  onReturn: () => void;
  isActive: boolean;
  paymentTransferType: PaymentTransferType;
  paymentTransferTypeTitle: string;
  showCurrencySelector?: boolean;
  /** All currencies of the bank, if nothing is said. */
  currencyCodes?: readonly { readonly currencyCode: string }[];
  swipeApproveState: SwipeApproveState;
  payload?: PaymentPayload;
  /** Why the bank has refused an amount. */
  refusal?: { readonly amount: number; readonly text?: string };
  minimumAmount?: number;
  /** A smaller amount can't go on. */
  forceMinimumAmount?: boolean;
  isZeroInputAmountValid?: boolean;
  onAmountInputChange?: (amount: number) => void;
};

/** The amount, beneath the other panels of every payment. */
export const PaymentSharedPanelMain = ({
  onNextButtonPress,
  onReturn,
  isActive,
  paymentTransferType,
  paymentTransferTypeTitle,
  showCurrencySelector = false,
  currencyCodes,
  swipeApproveState,
  payload,
  refusal,
  minimumAmount,
  forceMinimumAmount = true,
  isZeroInputAmountValid = false,
  onAmountInputChange,
}: PaymentSharedPanelMainProps) => {
  const labels = usePaymentLabels();
  const { formatCurrency, getCurrencySymbol } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const amountField = useFormField<number>('amount');
  const currencyField = useFormField<string>('currencyCode');
  const currencyCode = assertExists(
    currencyField.value,
    `Expected 'value' to be defined, but received ${currencyField.value}`,
  );
  const currencySymbol = getCurrencySymbol(currencyCode);
  const amount = amountField.value ?? 0;
  const isBelowMinimum = forceMinimumAmount && amount < (minimumAmount ?? 0);

  const isNextDisabled = isBelowMinimum || (amount === 0 && !isZeroInputAmountValid);

  // While the other panels are opening, the keys can still delete the amount.
  const returnToAmount = useEffectEvent(onReturn);
  const isLost = !isActive && isNextDisabled;
  useEffect(() => {
    if (isLost) {
      returnToAmount();
    }
  }, [isLost]);

  const viewProps = {
    amount,
    currencyCode,
    currencySymbol,
    amountText: `${formatCurrency(amount, currencyCode, formatWithTypedDecimals(amount))} ${currencySymbol}`,
    minimumAmountText: minimumAmount
      ? `${labels.minimumAmount} ${minimumAmount} ${currencySymbol}`
      : undefined,
    isBelowMinimum,
    isNextDisabled,
    refusal: refusal?.amount === amount ? refusal.text : undefined,
    isActive,
    showCurrencySelector,
    title: paymentTransferTypeTitle,
    /** Otherwise the tabs tell. */
    showTitle: !isActive || (payload !== undefined && !payload.voucher),
    onNextButtonPress,
    onValueChangeHandler: (value: number) => {
      amountField.change(value);
      onAmountInputChange?.(value);
    },
    onCurrencyButtonPressHandler: () =>
      navigateRequest(
        MutedSceneProcedures.paymentV2CurrencyScene({
          paymentTransferType,
          selectedCurrencyCode: currencyCode,
          callback: currencyField.change,
          currencyCodes,
        }),
      ),
  };
  return (
    <>
      <ScreenReaderConditional.Off>
        <PaymentSharedPanelMainView {...viewProps} />
      </ScreenReaderConditional.Off>
      <ScreenReaderConditional.On>
        <PaymentSharedPanelMainScreenReader {...viewProps} swipeApproveState={swipeApproveState} />
      </ScreenReaderConditional.On>
    </>
  );
};
