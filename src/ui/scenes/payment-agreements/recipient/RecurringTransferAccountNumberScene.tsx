import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import {
  ReceiverFormContainer,
  type ReceiverFormValues,
} from '~/ui/scenes/payments/shared/receiver-form/ReceiverFormContainer';
import { ReceiverFormType } from '~/ui/scenes/payments/shared/receiver-form/ReceiverFormType';
import { getTypedAccountNumber, type RecipientPayload } from '../shared/RecurringTransferRecipient';

const RecurringTransferAccountNumber = ({ route: { params } }: SceneProps<RecipientPayload>) => {
  const { recipient, onSelectRecipient } = params.payload;
  const { labels } = useLabelProvider<'paymentSlipSubmitTitle'>(SceneType.SELECT_RECIPIENT);
  const { country } = useIntl();
  const answer = useSceneAnswer();

  const submit = ({ accountNumber = '', clearingNumber }: ReceiverFormValues) =>
    answer(() =>
      onSelectRecipient({
        accountNumber,
        accountClearingNumber: clearingNumber,
        bankName: '',
        userInput: true,
      }),
    );
  return (
    <HubSpokeContainer headerTitle={params.title}>
      <ReceiverFormContainer
        receiverFormType={ReceiverFormType.STANDARD}
        submitButtonLabel={labels.paymentSlipSubmitTitle}
        initialValues={
          recipient && {
            accountNumber: getTypedAccountNumber(recipient, country),
            clearingNumber: recipient.accountClearingNumber,
          }
        }
        onFormSubmit={submit}
      />
    </HubSpokeContainer>
  );
};

/** An account at any bank of the country. */
export const RecurringTransferAccountNumberScene = sceneConnect(RecurringTransferAccountNumber, {
  sceneType: SceneType.RECURRING_TRANSFER_ACCOUNT_NUMBER,
});
