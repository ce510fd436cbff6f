import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

type Texts = {
  none: { title: string; message: string; accept: string };
  some: { title: string; message: string; cancel: string; accept: string };
};

/**
 * Tells the customer when not all that they chose can be done. Gives what they want to go on with,
 * which may be nothing.
 */
export const keepAllowed = async <Item>(
  items: readonly Item[],
  isAllowed: (item: Item) => boolean,
  { none, some }: Texts,
): Promise<readonly Item[]> => {
  const allowed = items.filter(isAllowed);
  if (allowed.length === 0) {
    await Dialog.showModal({
      title: none.title,
      message: none.message,
      buttons: [{ id: ModalButtonId.ACCEPT, title: none.accept, type: 'action' }],
    });
    return [];
  }
  if (allowed.length === items.length) {
    return allowed;
  }
  return (await askToConfirm(some)) ? allowed : [];
};
