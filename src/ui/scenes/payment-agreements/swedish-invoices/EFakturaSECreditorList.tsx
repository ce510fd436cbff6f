import { StyleSheet } from 'react-native';
import { useOptimisticRemoveEInvoiceSECreditor } from '~/api/queries/eInvoices/useOptimisticRemoveEInvoiceSECreditor';
import {
  CreditorConnectionActions,
  CreditorConnectionStatus,
  type EInvoiceSeCreditorConnection,
} from '~/api/types/eInvoices';
import { compileDeactivateEFakturaCreditorLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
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
  const dispatchError = useDispatchError();
  const { mutateAsync: removeCreditor } =
    useOptimisticRemoveEInvoiceSECreditor(agreementCombinedKey);

  const remove = async (connection: EInvoiceSeCreditorConnection) => {
    const isSure = await askToConfirm({
      title: compileDeactivateEFakturaCreditorLabel(labels.removeCreditorDialogTitle, {
        creditor: connection.senderName,
      }),
      message: labels.removeCreditorDialogBody,
      cancel: labels.removeCreditorDialogActionCancel,
      accept: labels.removeCreditorDialogActionApprove,
    });
    if (isSure) {
      // The hook knows only of the last removal, and of none once the customer has left the list.
      removeCreditor(connection).catch((error) => dispatchError(error));
    }
  };

  return (
    <BoxBackground>
      {connections.map((connection, index) => {
        const { payerNumber, refGiroNumber, senderName, availableActions, status } = connection;
        const canRemove = availableActions?.includes(CreditorConnectionActions.CANCEL);
        const isEnding = !canRemove && status === CreditorConnectionStatus.CANCEL;
        return (
          <ListRow
            key={`${refGiroNumber}-${payerNumber}`}
            title={senderName}
            insideBox
            border={index < connections.length - 1}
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
