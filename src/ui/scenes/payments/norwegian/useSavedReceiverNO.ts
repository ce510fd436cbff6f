import { useForm } from 'react-final-form';
import { useValidateAccountNumber } from '~/api/queries/accounts/useValidateAccountNumber';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import type { Receiver } from '~/api/types/receivers';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';

const ACTIVITY_ID = 'FETCH_GIRO_NUMBER_INFORMATION_NO';

type Options = {
  /** A payment to come keeps having no KID. */
  isEdit: boolean;
  onChosen: (result: ValidateAccountNumberResult) => void;
};

/** Takes a saved receiver into the form, once the bank has said how it wants to be paid. */
export const useSavedReceiverNO = ({ isEdit, onChosen }: Options) => {
  const { giroValidationErrorMessage } = usePaymentLabels();
  const form = useForm<PaymentNOExternalFormValues>('useSavedReceiverNO');
  const { mutateAsync: validate } = useValidateAccountNumber();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const isOpen = useIsSceneOpen();
  const dispatchError = useDispatchError();

  const takeReceiver = (
    { id, name, giroPayment }: Receiver,
    result: ValidateAccountNumberResult,
  ) => {
    if (!result.isValid || (isEdit && result.isKidRequired)) {
      void Dialog.showAlert({ icon: 'kid', message: giroValidationErrorMessage });
      return;
    }
    const { giroNumber, kid } = giroPayment?.giroData ?? {};
    form.batch(() => {
      form.change('giroNumberNO', giroNumber);
      form.change('name', name);
      form.change('receiverId', id);
      form.change('kid', isEdit ? undefined : kid);
      // A message stays where one can be typed.
      if (result.isKidRequired) {
        form.change('advisText', undefined);
      }
    });
    onChosen(result);
  };

  return async (receiver: Receiver) => {
    const { bg, fg } = colorScheme.commonColors.payment;
    void startGlobalActivity(ACTIVITY_ID, {
      backgroundColor: bg.color,
      spinnerThemeType: fg.theme,
    });
    try {
      const accountNumber = receiver.giroPayment?.giroData.giroNumber ?? '';
      const result = await validate({ accountNumber });
      if (isOpen()) {
        takeReceiver(receiver, result);
      }
    } catch (error) {
      if (isOpen()) {
        dispatchError(error, NO_ACTION_ERROR_CONFIG);
      }
    } finally {
      void stopGlobalActivity(ACTIVITY_ID);
    }
  };
};
