import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { Dialog } from '~/ui/components/dialog/Dialog';

export const AccountDetailsMenuAction = {
  EDIT_ACCOUNT_NAME: 'EditAccountName',
  CHANGE_NEM_KONTO: 'ChangeNemAccount',
} as const;

export type AccountDetailsMenuLabels = Readonly<
  Record<
    'contextMenuTitle' | 'contextMenuActionEditAccountName' | 'contextMenuActionChangeNemKonto',
    string
  >
>;

type Options = {
  labels: AccountDetailsMenuLabels;
  onChangeNemKontoHandler: () => unknown;
  onEditNameHandler: () => unknown;
  enableChangeNemkonto: boolean;
};

const { menuEditAccountName } = obtainFunctionalTestElements(SceneType.ACCOUNT_DETAILS);

export const useAccountDetailsContextMenu =
  ({ labels, onChangeNemKontoHandler, onEditNameHandler, enableChangeNemkonto }: Options) =>
  async () => {
    const { payload } = await Dialog.showActionSheet({
      title: labels.contextMenuTitle,
      actions: [
        {
          id: AccountDetailsMenuAction.EDIT_ACCOUNT_NAME,
          title: labels.contextMenuActionEditAccountName,
          icon: 'arrowLongRight',
          testID: menuEditAccountName,
        },
        {
          id: AccountDetailsMenuAction.CHANGE_NEM_KONTO,
          title: labels.contextMenuActionChangeNemKonto,
          icon: 'pen',
          disabled: !enableChangeNemkonto,
        },
      ],
    });
    if (payload?.actionId === AccountDetailsMenuAction.EDIT_ACCOUNT_NAME) {
      await onEditNameHandler();
    } else if (payload?.actionId === AccountDetailsMenuAction.CHANGE_NEM_KONTO) {
      await onChangeNemKontoHandler();
    }
  };
