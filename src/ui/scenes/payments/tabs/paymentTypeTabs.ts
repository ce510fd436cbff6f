import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

export type PaymentTypeTab = {
  readonly label: string;
  readonly paymentTransferType: PaymentTransferType;
  /** Whether the bank offers this kind of payment. */
  readonly featureEnabled: boolean;
};

export const onlyPaymentTabsWithFeatureEnabled = (tabs: readonly PaymentTypeTab[]) =>
  tabs.filter(({ featureEnabled }) => featureEnabled);

/** Whether the customer chooses the kind of payment. */
export const canChooseType = (payload: PaymentPayload | undefined) =>
  !payload || payload.type === PaymentTransferType.UNDETERMINED;

/** The kind of payment that is shown first. */
export const getInitialTab = (
  payload: PaymentPayload | undefined,
  defaultType: PaymentTransferType,
): PaymentTransferType => (canChooseType(payload) ? defaultType : (payload?.type ?? defaultType));
