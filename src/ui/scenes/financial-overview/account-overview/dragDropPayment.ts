import { isTarnAccount } from '~/api/guards/accountGuards';
import type { TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import type { OverviewItem } from './overviewItems';

/** The form's approval: payer and receiver are known already. */
const APPROVE_PANEL_INDEX = 3;

export const getTarnAccount = (item: OverviewItem): TarnAccount | undefined =>
  'account' in item && isTarnAccount(item.account) ? item.account : undefined;

/** Why no money can go from one account to the other: the key of the message, or nothing. */
export const getRefusal = (from: TarnAccount, to: TarnAccount) => {
  if (!from.accountPermissions?.debitAllowed) {
    return 'dragDropDialogTransferFromNotAllowedMessage';
  }
  return to.accountPermissions?.creditAllowed
    ? undefined
    : 'dragDropDialogTransferToNotAllowedMessage';
};

/** Opens the payment form for a transfer between two of the bank's accounts. */
export const createTransferPayload = (from: TarnAccount, to: TarnAccount, country: Country) => ({
  ...(country === Country.NO
    ? { type: PaymentTransferType.INTERNAL_NO }
    : {
        type: PaymentTransferType.DOMESTIC,
        domesticTransferType: PaymentDomesticTransferType.INTERNAL_ACCOUNT,
      }),
  payloadType: PaymentPayloadType.NORMAL,
  values: {
    accountFrom: from.accountCombinedKey,
    accountNumber: to.accountNumber,
    clearingNumber: to.clearingNumber,
  },
  currentIndexAfterNextButtonPress: APPROVE_PANEL_INDEX,
});
