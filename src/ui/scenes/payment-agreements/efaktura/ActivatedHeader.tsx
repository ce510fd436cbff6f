import { StyleSheet, View } from 'react-native';
import { useUpdateEInvoiceAgreement } from '~/api/queries/eInvoices/useUpdateEInvoiceAgreement';
import type { EinvoiceReceiver } from '~/api/types/eInvoices';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Label =
  | 'alltidEFakturaActivated'
  | 'actionDialogTitle'
  | 'editContactInformationButtonTitle'
  | 'deactivateAlltidEFakturaButtonTitle'
  | `deactivateAlltidEFakturaDialog${'Title' | 'Body'}`
  | `deactivateAlltidEFakturaConfirmationAction${'Approve' | 'Cancel'}`;

const useDeactivation = (agreementCombinedKey: string) => {
  const { labels } = useLabelProvider<Label>();
  const { mutateAsync: updateAgreement } = useUpdateEInvoiceAgreement();
  const dispatchError = useDispatchError();
  return async () => {
    const isSure = await askToConfirm({
      title: labels.deactivateAlltidEFakturaDialogTitle,
      message: labels.deactivateAlltidEFakturaDialogBody,
      cancel: labels.deactivateAlltidEFakturaConfirmationActionCancel,
      accept: labels.deactivateAlltidEFakturaConfirmationActionApprove,
    });
    if (!isSure) {
      return;
    }
    try {
      await updateAgreement({ agreementCombinedKey, enableEInvoices: false });
    } catch (error) {
      dispatchError(error);
    }
  };
};

type Props = { receiver: EinvoiceReceiver; agreementCombinedKey: string };

/** Where notices of e-invoices go, and a menu to change that or to end it. */
export const ActivatedHeader = ({ receiver, agreementCombinedKey }: Props) => {
  const { labels } = useLabelProvider<Label>();
  const { navigateOverlayRequest } = useAppNavigation();
  const deactivate = useDeactivation(agreementCombinedKey);
  const openMenu = async () => {
    const { payload } = await Dialog.showActionSheet({
      title: labels.actionDialogTitle,
      actions: [
        { id: 'EDIT', title: labels.editContactInformationButtonTitle, icon: 'arrowReturn' },
        { id: 'DEACTIVATE', title: labels.deactivateAlltidEFakturaButtonTitle, icon: 'trash' },
      ],
    });
    if (payload?.actionId === 'EDIT') {
      navigateOverlayRequest(
        SceneProcedures.eFakturaEditScene({ selfServiceAgreement: agreementCombinedKey }),
      );
    } else if (payload?.actionId === 'DEACTIVATE') {
      await deactivate();
    }
  };
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <TextPlain text={labels.alltidEFakturaActivated} />
        <TextPlain text={receiver.emailAddress} fontSize={13} />
        {receiver.phone ? <TextPlain text={receiver.phone} fontSize={13} /> : null}
      </View>
      <IconN80Button
        name="threeDotsVertical"
        accessibilityLabel={[labels.actionDialogTitle, receiver.emailAddress]
          .filter(Boolean)
          .join(', ')}
        onPress={openMenu}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 10,
    paddingBottom: 16,
  },
  texts: { flex: 1, gap: 4 },
});
