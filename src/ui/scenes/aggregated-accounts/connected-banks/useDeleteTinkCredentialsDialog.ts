import { useNavigation } from '@react-navigation/native';
import type { TinkCredential } from '~/api/types/tink';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useRequest } from '~/core/requests/useRequest';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { Psd2SagaActions } from '../shared/Psd2SagaActions';

const DeleteTinkCredentialsButton = { CANCEL: 'CANCEL', DELETE: 'DELETE' } as const;

export type DeletionLabels = Readonly<
  Record<
    `deleteCredentials${'DialogTitle' | 'DialogMessage' | 'DialogActionCancel' | 'DialogActionDelete'}`,
    string
  >
>;

/** Disconnects a bank when the customer is sure. */
export const useDeleteTinkCredentialsDialog = (labels: DeletionLabels) => {
  const navigation = useNavigation();
  // The default would take away what the customer has begun since.
  const getErrorConfig = () => (navigation.isFocused() ? undefined : NO_ACTION_ERROR_CONFIG);
  const { request, loading } = useRequest(
    Psd2SagaActions.safelyDeleteTinkCredential,
    getErrorConfig,
  );
  const deleteCredentials = async (tinkCredential: TinkCredential) => {
    const { payload } = await Dialog.showModal({
      title: labels.deleteCredentialsDialogTitle,
      message: labels.deleteCredentialsDialogMessage,
      buttons: [
        {
          id: DeleteTinkCredentialsButton.CANCEL,
          title: labels.deleteCredentialsDialogActionCancel,
        },
        {
          id: DeleteTinkCredentialsButton.DELETE,
          title: labels.deleteCredentialsDialogActionDelete,
          type: 'action',
        },
      ],
    });
    if (payload?.buttonId === DeleteTinkCredentialsButton.DELETE) {
      // A failure has been reported when it arrives here.
      request({ tinkCredential }).catch(() => undefined);
    }
  };
  return { deleteCredentials, isDeleting: loading };
};
