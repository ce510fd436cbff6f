import { useState } from 'react';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { getSwitchStandardColorConfigation } from '~/ui/components/buttons/switchColors';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SavePaymentReceiverSwitch } from '../internal/receiver-input/SavePaymentReceiverSwitch';
import { usePaymentLabels } from '../internal/usePaymentLabels';
import {
  ReceiverFormContainer,
  type ReceiverFormValues,
} from '../shared/receiver-form/ReceiverFormContainer';
import { ReceiverFormType } from '../shared/receiver-form/ReceiverFormType';
import type { ExternalInputPayload } from '../shared/receiver-input/ExternalInputPayload';

/** Clearing number and account number, and a name to save them under. */
export const PanelButtonSharedDomesticExternalInput = ({
  clearingNumber,
  accountNumber,
  name,
  onSubmit,
}: ExternalInputPayload) => {
  const { externalInputSubmit } = usePaymentLabels();
  const [isSaved, setIsSaved] = useState(Boolean(name));
  const answer = useSceneAnswer();
  const { payment } = colorScheme.commonColors;

  const submit = (values: ReceiverFormValues) =>
    answer(() =>
      onSubmit?.({
        clearingNumber: values.clearingNumber,
        accountNumber: values.accountNumber,
        ...(isSaved && { name: values.name }),
      }),
    );

  return (
    <ReceiverFormContainer
      receiverFormType={ReceiverFormType.STANDARD}
      submitButtonLabel={externalInputSubmit}
      onFormSubmit={submit}
      initialValues={{ clearingNumber, accountNumber, name }}
      saveRecieverValue={isSaved}
      colorPairBrandVariation={payment}
      keyboardAccessoryViewBackgroundColor={payment.bg.variation3}
    >
      {() => (
        <SavePaymentReceiverSwitch
          value={isSaved}
          onPress={setIsSaved}
          textColor={payment.fg.color}
          colorConfig={getSwitchStandardColorConfigation(payment)}
        />
      )}
    </ReceiverFormContainer>
  );
};
