import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import type { RecurringTransferRecipient } from './RecurringTransferRecipient';
import { useCreateRecipientTextGroup } from './useCreateRecipientTextGroup';

type Props = {
  /** The names of the form's fields. */
  senderId: string;
  recipientId: string;
  mandatoryFormFields: { sender: MandatoryFieldConfig; recipient: MandatoryFieldConfig };
  senderIcon?: IconN80Name;
  recipientIcon?: IconN80Name;
  /** Of both boxes. */
  testID?: string;
};

/** From which account money goes, and to whom. */
export const FieldSenderAndRecipientListRow = ({
  senderId,
  recipientId,
  mandatoryFormFields: { sender, recipient },
  senderIcon,
  recipientIcon,
  testID,
}: Props) => {
  const { navigateRequest } = useAppNavigation();
  const createTextGroup = useCreateRecipientTextGroup();
  const { value, change, errorMessage, isRequired } = useRuledField<RecurringTransferRecipient>(
    recipientId,
    recipient.validationRules,
  );
  const chooseRecipient = () =>
    navigateRequest(
      MutedSceneProcedures.recurringTransferRecipientScene(recipient.label, {
        recipient: value || undefined,
        onSelectRecipient: change,
      }),
    );
  return (
    <>
      <BoxInputSelectAccountField
        fieldId={senderId}
        mandatoryFormField={sender}
        icon={senderIcon}
        state="debit"
        testID={testID}
      />
      <BoxInput
        title={recipient.label}
        titleIcon={recipientIcon}
        value={createTextGroup(value || undefined)}
        required={isRequired}
        error={errorMessage}
        onPress={chooseRecipient}
        testID={testID}
      />
    </>
  );
};
