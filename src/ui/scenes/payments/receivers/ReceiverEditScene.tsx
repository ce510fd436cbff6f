import { assertIsTransferReceiver } from '~/api/guards/receiverGuards';
import { useUpdateReceiver } from '~/api/queries/receivers/useUpdateReceiver';
import { Country } from '~/api/types/Country';
import type { Receiver } from '~/api/types/receivers';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { getWholeAccountNumberNO } from '~/content/formatting/getWholeAccountNumberNO';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { cleanAccountNumberAndClearningNumberFromAccountNumberNO } from '~/ui/scenes/payment-agreements/shared/cleanAccountNumberNO';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import {
  ReceiverFormContainer,
  type ReceiverFormValues,
} from '../shared/receiver-form/ReceiverFormContainer';
import { ReceiverFormType } from '../shared/receiver-form/ReceiverFormType';

/** The Norwegian form has no field for it, and another account can be at another bank. */
const getClearingNumberNO = (accountNumber: string) =>
  cleanAccountNumberAndClearningNumberFromAccountNumberNO(accountNumber).clearingNumberCleaned;

const useReceiverSaving = (id: number) => {
  const { mutateAsync: updateReceiver } = useUpdateReceiver();
  const { country, formatAccountNumber } = useIntl();
  return useSaving<ReceiverFormValues>({
    kind: 'setting',
    errorConfig: NO_ACTION_ERROR_CONFIG,
    send: async ({ name = '', clearingNumber = '', accountNumber = '' }) => {
      const creditAccount = {
        clearingNumber:
          clearingNumber && country === Country.NO
            ? getClearingNumberNO(accountNumber)
            : clearingNumber.trim(),
        number: formatAccountNumber(accountNumber),
      };
      await updateReceiver({ id, name, moneyTransfer: { creditAccount } });
      return undefined;
    },
  });
};

const ReceiverEdit = ({ route }: SceneProps<Receiver>) => {
  const receiver = assertExists(route.params.payload);
  assertIsTransferReceiver(receiver);
  const { number, clearingNumber } = receiver.moneyTransfer.creditAccount;
  const { country } = useIntl();
  const { labels } = useLabelProvider<'editReceiverButtonTitle'>();
  const { isSaving, save } = useReceiverSaving(receiver.id);

  // The back end keeps it as it was sent: with the blanks and points of the country.
  const accountNumber = keepDigits(number);
  return (
    <HubSpokeContainer disableNavigation={isSaving}>
      <ReceiverFormContainer
        receiverFormType={ReceiverFormType.EDIT}
        submitButtonLabel={labels.editReceiverButtonTitle}
        onFormSubmit={save}
        initialValues={{
          name: receiver.name || '',
          clearingNumber,
          accountNumber:
            country === Country.NO
              ? getWholeAccountNumberNO(accountNumber, clearingNumber)
              : accountNumber,
        }}
        loading={isSaving}
        saveRecieverValue
      />
    </HubSpokeContainer>
  );
};

/** Another name or account for somebody whom the customer has saved. */
export const ReceiverEditScene = sceneConnect(ReceiverEdit, {
  sceneType: SceneType.RECEIVER_EDIT,
});
