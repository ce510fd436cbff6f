import type { TarnAccount } from '~/api/types/accounts';
import type { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

export type PaymentSampleValues = {
  accountTo?: string;
  domesticTransferType?: PaymentDomesticTransferType;
  requestInitialPanelIndex?: string;
};

const getRequestPanelIndex = ({ requestInitialPanelIndex: text }: PaymentSampleValues) =>
  text ? { requestInitialPanelIndex: Number.parseInt(text, 10) } : {};

const addReceiver = (values: PaymentSampleValues, accounts: readonly TarnAccount[]) => {
  const account = accounts.find(
    ({ accountCombinedKey }) => accountCombinedKey === values.accountTo,
  );
  return {
    ...values,
    accountTo: account?.accountCombinedKey,
    accountNumber: account?.accountNumber,
    clearingNumber: account?.clearingNumber,
  };
};

/** What a payment of this kind is opened with; `accounts` are those that can receive it. */
export const getPayload = (
  values: PaymentSampleValues,
  type: PaymentTransferType,
  accounts: readonly TarnAccount[],
): PaymentPayload => {
  const common = { type, payloadType: PaymentPayloadType.NORMAL };
  const panelIndex = getRequestPanelIndex(values);
  if (type === PaymentTransferType.UNDETERMINED) {
    return { ...common, values, currentIndexAfterNextButtonPress: 2, ...panelIndex };
  }
  const payload = { ...common, values: addReceiver(values, accounts) };
  switch (type) {
    case PaymentTransferType.FOREIGN:
      return payload;
    case PaymentTransferType.DOMESTIC:
      return { ...payload, domesticTransferType: values.domesticTransferType, ...panelIndex };
    default:
      return { ...payload, ...panelIndex };
  }
};
