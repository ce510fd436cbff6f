import { assertIsTransferReceiver } from '~/api/guards/receiverGuards';
import { useUpdateReceiver } from '~/api/queries/receivers/useUpdateReceiver';
import type { Receiver } from '~/api/types/receivers';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import {
  ReceiverFormContainer,
  type ReceiverFormValues,
} from '../shared/receiver-form/ReceiverFormContainer';
import { ReceiverFormType } from '../shared/receiver-form/ReceiverFormType';

const useReceiverSaving = (id: number) => {
  const { mutateAsync: updateReceiver } = useUpdateReceiver();
  const { formatAccountNumber } = useIntl();
  return useSaving<ReceiverFormValues>({
    kind: 'setting',
    errorConfig: NO_ACTION_ERROR_CONFIG,
    send: async ({ name = '', clearingNumber = '', accountNumber = '' }) => {
      const creditAccount = {
        clearingNumber: clearingNumber.trim(),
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
  const { creditAccount } = receiver.moneyTransfer;
  const { labels } = useLabelProvider<'editReceiverButtonTitle'>();
  const { isSaving, save } = useReceiverSaving(receiver.id);

  return (
    <HubSpokeContainer disableNavigation={isSaving}>
      <ReceiverFormContainer
        receiverFormType={ReceiverFormType.EDIT}
        submitButtonLabel={labels.editReceiverButtonTitle}
        onFormSubmit={save}
        initialValues={{
          name: receiver.name || '',
          clearingNumber: creditAccount.clearingNumber,
          // The back end keeps it as it was sent: with the blanks and points of the country.
          accountNumber: keepDigits(creditAccount.number),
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
