import { assertIsTransferReceiver } from '~/api/guards/receiverGuards';
import { useUpdateReceiver } from '~/api/queries/receivers/useUpdateReceiver';
import type { Receiver, TransferReceiver } from '~/api/types/receivers';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import {
  ReceiverFormContainer,
  type ReceiverFormValues,
} from '../shared/receiver-form/ReceiverFormContainer';
import { ReceiverFormType } from '../shared/receiver-form/ReceiverFormType';

export type ReceiverEditPayload = Receiver & {
  /** Gets the receiver as the bank has it now: a payment can be waiting for it. */
  readonly onChanged?: (receiver: TransferReceiver) => void;
};

const useReceiverSaving = ({ onChanged, ...receiver }: TransferReceiver & ReceiverEditPayload) => {
  const { mutateAsync: updateReceiver } = useUpdateReceiver();
  const { formatAccountNumber } = useIntl();
  return useSaving<ReceiverFormValues>({
    kind: 'setting',
    send: async ({ name = '', clearingNumber = '', accountNumber = '' }) => {
      const creditAccount = {
        clearingNumber: clearingNumber.trim(),
        number: formatAccountNumber(accountNumber),
      };
      await updateReceiver({ id: receiver.id, name, moneyTransfer: { creditAccount } });
      onChanged?.({
        ...receiver,
        name,
        moneyTransfer: { ...receiver.moneyTransfer, creditAccount },
      });
      return undefined;
    },
  });
};

const ReceiverEdit = ({ route }: SceneProps<ReceiverEditPayload>) => {
  const receiver = assertExists(route.params.payload);
  assertIsTransferReceiver(receiver);
  const { creditAccount } = receiver.moneyTransfer;
  const { labels } = useLabelProvider<'editReceiverButtonTitle'>();
  const { isSaving, save } = useReceiverSaving(receiver);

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
