import { useApi } from '~/api/provider/useApi';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { useConfirmation } from '~/ui/scenes/confirmation/shared/useConfirmation';
import { useEnding } from '../internal/useEnding';

const REMOVE = 0;

type Label =
  | 'actionDialogTitle'
  | 'eFakturaSEButtonTitle'
  | `eFakturaSEDialog${'Title' | 'Body'}`
  | `eFakturaSEConfirmation${'Title' | 'Body' | 'ActionApprove' | 'ActionCancel'}`;

/**
 * Offers to end the e-invoices of an account holder, asks once more, and has it signed. A confirmation
 * takes the place of the list.
 */
export const useEndEInvoices = () => {
  const { labels } = useLabelProvider<Label>();
  const api = useApi();
  const confirm = useConfirmation();
  const { isEnding, end } = useEnding({
    sendingErrorConfig: NAVIGATE_TO_POST_COMPANY_SELECTOR,
    onSaved: ({ close }) => {
      close();
      confirm({
        title: labels.eFakturaSEConfirmationTitle,
        text: labels.eFakturaSEConfirmationBody,
      });
    },
  });

  const isWanted = async () => {
    const choice = await Dialog.showActionSheet({
      title: labels.actionDialogTitle,
      actions: [{ id: REMOVE, title: labels.eFakturaSEButtonTitle, icon: 'trash' }],
    });
    if (choice.payload?.actionId !== REMOVE) {
      return false;
    }
    return askToConfirm({
      title: labels.eFakturaSEDialogTitle,
      message: labels.eFakturaSEDialogBody,
      cancel: labels.eFakturaSEConfirmationActionCancel,
      accept: labels.eFakturaSEConfirmationActionApprove,
    });
  };

  const endEInvoices = async (agreementCombinedKey: string) => {
    if (await isWanted()) {
      await end(() => api.removeEInvoiceSeAgreement({ agreementCombinedKey }));
    }
  };
  return { isEnding, endEInvoices };
};
