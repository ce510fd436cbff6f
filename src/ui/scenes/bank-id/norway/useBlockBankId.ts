import { queryClient } from '~/api/provider/queryClient';
import {
  listBankIdNorwayQueryCategory,
  useBlockNorwayBankId,
} from '~/api/queries/bankId/useListBankIdNo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { BankIdLabels } from '../bankIdLabels';

const ACCEPT = 'Accept';

export const useBlockBankId = () => {
  const { labels } = useLabelProvider<BankIdLabels>();
  const { mutateAsync: block, isPending } = useBlockNorwayBankId();
  const dispatchError = useDispatchError();

  const askAndBlock = async (bankId: string) => {
    const { payload } = await Dialog.showModal({
      title: labels.dialogBlockBankIdHeader,
      message: labels.dialogBlockBankIdBody,
      cancelEnabled: true,
      buttons: [
        { id: 'Reject', title: labels.dialogBlockBankIdButtonReject },
        { id: ACCEPT, title: labels.dialogBlockBankIdButtonAccept, type: 'action' },
      ],
    });
    if (payload?.buttonId !== ACCEPT) {
      return;
    }
    await block({ bankId }).catch((error) => dispatchError(error));
    // The bank may have blocked it although its answer got lost.
    await queryClient.invalidateQueries({ queryKey: [listBankIdNorwayQueryCategory] });
  };

  return { askAndBlock, isPending };
};
