import { useDispatch } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { getEInvoicePaymentItemDetailsQueryOptions } from '~/api/queries/eInvoices/getEInvoicePaymentItemDetailsQueryOptions';
import { addListed } from '~/api/queries/outbox/addListed';
import { getPaymentDetailsQueryOptions } from '~/api/queries/outbox/usePaymentDetails';
import { readAnew } from '~/api/queries/readAnew';
import type { PaymentItem, PaymentItemDetails } from '~/api/types/paymentItems';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  EDIT_PAYMENT_ACTIVITY_ID,
  EditPaymentSagaActions,
} from '~/ui/scenes/payments/shared/EditPaymentSagaActions';
import { getPaymentItemKey, isEInvoice } from '../shared/paymentItemKinds';

/** Opens an item in the payment form of its kind. */
export const useEditItem = () => {
  const api = useApi();
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();

  const fetchDetails = async (item: PaymentItem): Promise<PaymentItemDetails> => {
    const key = getPaymentItemKey(item);
    const details = isEInvoice(item)
      ? await queryClient.fetchQuery({
          ...getEInvoicePaymentItemDetailsQueryOptions(api, { eInvoiceId: key }),
          ...readAnew,
        })
      : await queryClient.fetchQuery({
          ...getPaymentDetailsQueryOptions(api, { paymentItemCombinedKey: key }),
          ...readAnew,
        });
    return addListed(item, details);
  };

  return (item: PaymentItem) => {
    void startGlobalActivity(EDIT_PAYMENT_ACTIVITY_ID, {
      backgroundColor: colorScheme.mutedColors.mute1.bg.color,
    });
    return fetchDetails(item)
      .then((details) => dispatch(EditPaymentSagaActions.editPayment(details)))
      .catch((error) => {
        void stopGlobalActivity(EDIT_PAYMENT_ACTIVITY_ID);
        dispatchError(error);
      });
  };
};
