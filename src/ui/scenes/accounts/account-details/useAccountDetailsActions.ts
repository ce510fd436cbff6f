import { useChangeNemKonto } from '~/api/queries/accounts/useChangeNemKonto';
import type { AccountDetails } from '~/api/types/accounts';
import { useIntl } from '~/content/formatting/useIntl';
import { compileChangeNemKontoSuccessText } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useConfirmation } from '~/ui/scenes/confirmation/shared/useConfirmation';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSignableChange } from '~/ui/scenes/signing/shared/useSignableChange';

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
  const { mutateAsync: requestNemKonto } = useChangeNemKonto();
  const signChange = useSignableChange();
  const confirm = useConfirmation();
  const handleError = useRejectedSigningOperationErrorHandler();

  const editName = () =>
    navigateRequest(
      MutedSceneProcedures.accountDetailsNameEditScene({ accountCombinedKey, accountName }),
    );

  const changeNemKonto = async () => {
    try {
      await signChange(await requestNemKonto({ accountCombinedKey }));
    } catch (error) {
      handleError(error);
      return;
    }
    confirm({
      title: labels.changedNemKontoSuccessTitle,
      text: compileChangeNemKontoSuccessText(labels.changedNemKontoSuccessText, {
        accountAndClearingNumberFormatted: formatAccountAndClearingNumber(
          accountNumber,
          accountClearingNumber,
        ),
      }),
      closeButtonLabel: labels.changedNemKontoCloseButtonLabel,
    });
  };
  return { editName, changeNemKonto };
};
