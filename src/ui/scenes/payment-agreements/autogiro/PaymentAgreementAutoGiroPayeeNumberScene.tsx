import { useForm, useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { dropBlanks } from '../internal/dropBlanks';
import type { PayeeNumberPayload } from './autoGiroPayloads';
import { usePaymentAgreementAutoGiroMandatoryFormFields } from './usePaymentAgreementAutoGiroMandatoryFormFields';

type FormValues = { payeeNumber: string };

const subscription = { dirty: true, hasValidationErrors: true };

type Props = Omit<PayeeNumberPayload, 'onSubmit'> & { onLeave: () => void };

const PayeeNumberForm = ({
  autoGiroCreditorName,
  autoGiroCreditorBgNumber,
  autoGiroPayeeNumberDescription,
  onLeave,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const payeeNumberField = getMandatoryField(
    usePaymentAgreementAutoGiroMandatoryFormFields(),
    'payeeNumber',
  );
  const form = useForm('PayeeNumberForm');
  const { dirty = false, hasValidationErrors } = useFormState({ subscription });
  return (
    <HubSpokeContainer
      headerTitle={payeeNumberField.label}
      onGoBack={useDirtyCheckHandler(dirty, onLeave)}
    >
      <KeyboardFormLayout
        submitButtonLabel={generalLabels.submitButtonTitle}
        onSubmitPress={form.submit}
        isSubmitDisabled={hasValidationErrors}
      >
        <View style={styles.creditor}>
          <TextPlain
            text={autoGiroCreditorName}
            fontWeight="bold"
            numberOfLines={4}
            style={styles.name}
          />
          <TextPlain text={autoGiroCreditorBgNumber} />
        </View>
        <FieldTextInput
          id="payeeNumber"
          mandatoryFieldConfig={payeeNumberField}
          keyboardType="number-pad"
          inputFilter={dropBlanks}
          showClearButton
          autoFocus
        />
        <InfoTextNote text={autoGiroPayeeNumberDescription} style={styles.note} />
      </KeyboardFormLayout>
    </HubSpokeContainer>
  );
};

const PayeeNumber = ({ route }: SceneProps<PayeeNumberPayload>) => {
  const { onSubmit, ...creditor } = route.params.payload;
  const answer = useSceneAnswer();
  return (
    <Form<FormValues> onSubmit={({ payeeNumber }) => answer(() => onSubmit(payeeNumber))}>
      {() => <PayeeNumberForm {...creditor} onLeave={() => answer()} />}
    </Form>
  );
};

/** The number by which a creditor knows the customer. */
export const PaymentAgreementAutoGiroPayeeNumberScene = sceneConnect(PayeeNumber, {
  sceneType: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_PAYEE_NUMBER,
});

const styles = StyleSheet.create({
  creditor: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 30,
    paddingBottom: 20,
  },
  name: { width: '50%' },
  note: { paddingTop: 15 },
});
