import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { keepAllowed } from './keepAllowed';

type LabelKey =
  | 'missingPermissionsHeaderTitle'
  | 'missingApprovePermissionsText'
  | 'missingPermissionsAcceptButtonLabel'
  | 'missingPartialApprovePermissionsHeaderTitle'
  | 'missingPartialApprovePermissionsText'
  | 'missingPartialPermissionsCancelButtonLabel'
  | 'missingPartialPermissionsAcceptButtonLabel';

/** Tells the customer what of their choice they may not approve, and gives the rest. */
export const useKeepApprovable = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OUTBOX_PAYMENT);
  return <Item>(items: readonly Item[], isAllowed: (item: Item) => boolean) =>
    keepAllowed(items, isAllowed, {
      none: {
        title: labels.missingPermissionsHeaderTitle,
        message: labels.missingApprovePermissionsText,
        accept: labels.missingPermissionsAcceptButtonLabel,
      },
      some: {
        title: labels.missingPartialApprovePermissionsHeaderTitle,
        message: labels.missingPartialApprovePermissionsText,
        cancel: labels.missingPartialPermissionsCancelButtonLabel,
        accept: labels.missingPartialPermissionsAcceptButtonLabel,
      },
    });
};
