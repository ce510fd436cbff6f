import { useChangeNemKonto } from '~/api/queries/accounts/useChangeNemKonto';
import type { AccountDetails } from '~/api/types/accounts';
import { useIntl } from '~/content/formatting/useIntl';
import { compileChangeNemKontoSuccessText } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useConfirmation } from '~/ui/scenes/confirmation/shared/useConfirmation';
import { useBusyOverlay } from '~/ui/scenes/signing/shared/useBusyOverlay';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

type LabelKey =
  'changedNemKontoSuccessTitle' | 'changedNemKontoSuccessText' | 'changedNemKontoCloseButtonLabel';

export const useAccountDetailsActions = ({
  accountCombinedKey,
  accountName,
  accountNumber,
  accountClearingNumber,
}: AccountDetails) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { formatAccountAndClearingNumber } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const { mutateAsync: requestNemKonto, isPending } = useChangeNemKonto();
  useBusyOverlay('ChangeNemKonto', isPending);
  const confirm = useConfirmation();

  const editName = () =>
    navigateRequest(
      MutedSceneProcedures.accountDetailsNameEditScene({ accountCombinedKey, accountName }),
    );

  const { save: changeNemKonto } = useSaving<void>({
    kind: 'setting',
    send: () => requestNemKonto({ accountCombinedKey }),
    onSaved: () =>
      confirm({
        title: labels.changedNemKontoSuccessTitle,
        text: compileChangeNemKontoSuccessText(labels.changedNemKontoSuccessText, {
          accountAndClearingNumberFormatted: formatAccountAndClearingNumber(
            accountNumber,
            accountClearingNumber,
          ),
        }),
        closeButtonLabel: labels.changedNemKontoCloseButtonLabel,
      }),
  });
  return { editName, changeNemKonto };
};
