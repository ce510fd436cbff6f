import { useForm } from 'react-final-form';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { PaymentSharedForeignFormSceneConsumer } from './ForeignSubFormPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { AnsweredForeignValidation } from './ForeignValidation';
import { useForeignTakeOver } from './useForeignTakeOver';

/** Has some fields typed on a screen of their own. */
export const useForeignSubForm = (validation: AnsweredForeignValidation, onTaken: () => void) => {
  const form = useForm<ForeignTransferFormValues>('useForeignSubForm');
  const takeOver = useForeignTakeOver(validation);
  const { navigateRequest } = useAppNavigation();

  return (
    sceneConsumer: PaymentSharedForeignFormSceneConsumer,
    fields: readonly (keyof ForeignTransferFormValues)[],
  ) =>
    navigateRequest(
      MutedSceneProcedures.paymentSharedForeignFormScene({
        sceneConsumer,
        formValues: form.getState().values,
        validateForeignTransferResponse: validation.validateForeignTransferResponse,
        automaticallyChangedDate: validation.automaticallyChangedDate,
        futurePaymentCombinedKey: validation.futurePaymentCombinedKey,
        onSubmit: (result) => {
          takeOver(fields, result);
          onTaken();
        },
      }),
    );
};
