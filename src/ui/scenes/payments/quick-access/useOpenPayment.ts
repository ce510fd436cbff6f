import { useSelector } from 'react-redux';
import { sleep } from '~/base/helpers/sleep';
import { useLookupTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { transactionDescriptorSelector } from '~/ui/scenes/transactions/shared/transactionDescriptorReducer';

/** Passes the panel in which the account to pay from is chosen. */
const PANEL_AFTER_ACCOUNT_FROM = 2;

/** Opens a payment from the account that the customer looks at, if money may leave it. */
export const useOpenPayment = () => {
  const focusAccount = useSelector(transactionDescriptorSelector.focusAccount);
  const lookupAccount = useLookupTarnAccount();
  const { navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();

  return async () => {
    // The button answers the tap before the payment is built.
    await sleep(0);
    try {
      const account = focusAccount ? await lookupAccount(focusAccount) : undefined;
      const payload = account?.accountPermissions?.debitAllowed
        ? {
            type: PaymentTransferType.UNDETERMINED,
            payloadType: PaymentPayloadType.NORMAL,
            values: { accountFrom: account.accountCombinedKey },
            currentIndexAfterNextButtonPress: PANEL_AFTER_ACCOUNT_FROM,
          }
        : undefined;
      navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload));
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
};
