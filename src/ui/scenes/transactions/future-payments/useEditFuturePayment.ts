import { queryClient } from '~/api/provider/queryClient';
import { useApis } from '~/api/provider/VyxApiProvider';
import { getFuturePaymentDetailsQueryOptions } from '~/api/queries/futurePayments/useFuturePaymentDetails';
import { readAnew } from '~/api/queries/readAnew';
import { Country } from '~/api/types/Country';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import { useIntl } from '~/content/formatting/useIntl';
import { useAccounts } from '~/core/accountHolders/useAccounts';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { countryToCurrencyCode } from '~/ui/scenes/inputs/shared/countryToCurrencyCode';
import type { FuturePaymentListItem } from '~/ui/views/account-activity/AccountListSection';
import { createEditPayload } from './futurePaymentForms';

const ACTIVITY_ID = 'EDIT_FUTURE_PAYMENT_GLOBAL_ACTIVITY_ID';

const { MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER, AVTALE_GIRO } =
  FutureScheduledPaymentDetailsType;

/** Opens the payment form with all that a payment to come already says. */
const useEditInPaymentForm = () => {
  const { api } = useApis();
  const { tarnAccounts = [] } = useAccounts();
  const { country } = useIntl();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();

  const customer = {
    country,
    nationalCurrencyCode: countryToCurrencyCode[country],
    isOwnAccount: (number: { accountNumber: string; clearingNumber: string }) =>
      tarnAccounts.some(
        ({ accountNumber, clearingNumber }) =>
          accountNumber === number.accountNumber && clearingNumber === number.clearingNumber,
      ),
  };

  return async (item: FuturePaymentListItem) => {
    const { futurePaymentCombinedKey } = item;
    void startGlobalActivity(ACTIVITY_ID);
    try {
      const details = await queryClient
        .fetchQuery({
          ...getFuturePaymentDetailsQueryOptions(api, { futurePaymentCombinedKey }),
          ...readAnew,
        })
        .finally(() => void stopGlobalActivity(ACTIVITY_ID));
      const payload = createEditPayload(item, details, customer);
      if (payload) {
        navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload));
      }
    } catch (error) {
      dispatchError(error);
    }
  };
};

/** Opens the form in which a payment to come can be changed. */
export const useEditFuturePayment = () => {
  const { country } = useIntl();
  const { navigateOverlayRequest } = useAppNavigation();
  const editInPaymentForm = useEditInPaymentForm();

  return async (item: FuturePaymentListItem) => {
    const { futurePaymentCombinedKey, scheduledPaymentType, externalReferences } = item;
    if (scheduledPaymentType === AVTALE_GIRO) {
      navigateOverlayRequest(
        SceneProcedures.editFutureAvtalegiroPaymentScene({ futurePaymentCombinedKey }),
      );
    } else if (scheduledPaymentType === GIRO_PAYMENT && country === Country.NO) {
      navigateOverlayRequest(
        SceneProcedures.editFutureGiroPaymentScene({
          futurePaymentCombinedKey,
          isEFakturaPayment: Boolean(externalReferences?.eFaktura),
        }),
      );
    } else if (
      scheduledPaymentType === MONEY_TRANSFER ||
      scheduledPaymentType === GIRO_PAYMENT ||
      scheduledPaymentType === FOREIGN_TRANSFER
    ) {
      await editInPaymentForm(item);
    }
  };
};
