import { StyleSheet } from 'react-native';
import { useOptimisticRemoveEInvoiceSECreditor } from '~/api/queries/eInvoices/useOptimisticRemoveEInvoiceSECreditor';
import {
  CreditorConnectionActions,
  CreditorConnectionStatus,
  type EInvoiceSeCreditorConnection,
} from '~/api/types/eInvoices';
import { compileDeactivateEFakturaCreditorLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { ListRow } from '~/ui/components/list-rows/ListRow';
import { BoxBackground } from '~/ui/components/scene/BoxBackground';

type Label =
  | `removeCreditorDialog${'Title' | 'Body' | 'ActionApprove' | 'ActionCancel'}`
  | 'creditorAgreementIsBeingCanceled';

type Props = {
  agreementCombinedKey: string;
  connections: readonly EInvoiceSeCreditorConnection[];
};

/** Who sends e-invoices; each can be told to stop. */
export const EFakturaSECreditorList = ({ agreementCombinedKey, connections }: Props) => {
  const { labels } = useLabelProvider<Label>();
  const { mutate: removeCreditor, error } =
    useOptimisticRemoveEInvoiceSECreditor(agreementCombinedKey);
  useErrorHandler(error, NO_ACTION_ERROR_CONFIG);

  const remove = async (connection: EInvoiceSeCreditorConnection) => {
    const { payload } = await Dialog.showModal({
      title: compileDeactivateEFakturaCreditorLabel(labels.removeCreditorDialogTitle, {
        creditor: connection.senderName,
      }),
      message: labels.removeCreditorDialogBody,
      buttons: [
        { id: ModalButtonId.CANCEL, title: labels.removeCreditorDialogActionCancel },
        {
          id: ModalButtonId.ACCEPT,
          title: labels.removeCreditorDialogActionApprove,
          type: 'action',
        },
      ],
    });
    if (payload?.buttonId === ModalButtonId.ACCEPT) {
      removeCreditor(connection);
    }
  };

  return (
    <BoxBackground>
      {connections.map((connection) => {
        const { payerNumber, refGiroNumber, senderName, availableActions, status } = connection;
        const canRemove = availableActions.includes(CreditorConnectionActions.CANCEL);
        const isEnding = !canRemove && status === CreditorConnectionStatus.CANCEL;
        return (
          <ListRow
            key={`${refGiroNumber}-${payerNumber}`}
            title={senderName}
            subtitle={isEnding ? labels.creditorAgreementIsBeingCanceled : undefined}
            disabled={isEnding}
            renderRightComponent={
              canRemove
                ? () => (
                    <IconN80Button
                      name="trash"
                      accessibilityLabel={`${labels.removeCreditorDialogActionApprove}, ${senderName}`}
                      onPress={() => remove(connection)}
                      style={styles.trash}
                    />
                  )
                : undefined
            }
          />
        );
      })}
    </BoxBackground>
  );
};

const styles = StyleSheet.create({ trash: { alignSelf: 'center' } });
