import { type EinvoiceCreditor, EinvoiceCreditorStatus } from '~/api/types/eInvoices';
import {
  compileBlockEFakturaCreditorLabel,
  compileUnblockEFakturaCreditorLabel,
} from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { BoxBackground } from '~/ui/components/scene/BoxBackground';
import { useOptimisticUpdateEInvoiceCreditorBlockedStatus } from './useOptimisticUpdateEInvoiceCreditorBlockedStatus';

type Label =
  `${'block' | 'unblock'}CreditorDialog${'Title' | 'Body' | 'ActionApprove' | 'ActionCancel'}`;

const getConfirmationModalLabels = (
  block: boolean,
  labels: Readonly<Record<Label, string>>,
  creditor: string,
) =>
  block
    ? {
        title: compileBlockEFakturaCreditorLabel(labels.blockCreditorDialogTitle, { creditor }),
        message: labels.blockCreditorDialogBody,
        accept: labels.blockCreditorDialogActionApprove,
        cancel: labels.blockCreditorDialogActionCancel,
      }
    : {
        title: compileUnblockEFakturaCreditorLabel(labels.unblockCreditorDialogTitle, { creditor }),
        message: labels.unblockCreditorDialogBody,
        accept: labels.unblockCreditorDialogActionApprove,
        cancel: labels.unblockCreditorDialogActionCancel,
      };

type Props = { agreementCombinedKey: string; creditors: readonly EinvoiceCreditor[] };

/** A switch for each creditor. It turns once the customer has confirmed that. */
export const EFakturaCreditorList = ({ agreementCombinedKey, creditors }: Props) => {
  const { labels } = useLabelProvider<Label>();
  const { mutate: updateBlockedStatus } = useOptimisticUpdateEInvoiceCreditorBlockedStatus();
  const toggle = async ({ identifier, name, status }: EinvoiceCreditor) => {
    const block = status === EinvoiceCreditorStatus.UNBLOCKED;
    if (await askToConfirm(getConfirmationModalLabels(block, labels, name))) {
      updateBlockedStatus({ agreementCombinedKey, block, creditorIdentifier: identifier });
    }
  };
  return (
    <BoxBackground>
      {creditors.map((creditor, index) => (
        <ListRowSwitch
          key={creditor.identifier}
          insideBox
          border={index < creditors.length - 1}
          title={creditor.name}
          value={creditor.status === EinvoiceCreditorStatus.UNBLOCKED}
          onValueChange={() => toggle(creditor)}
        />
      ))}
    </BoxBackground>
  );
};
