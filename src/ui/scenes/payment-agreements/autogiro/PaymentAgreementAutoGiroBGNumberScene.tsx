import { useState } from 'react';
import { useForm, useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isRefusal } from '~/api/errors/isRefusal';
import { useAutogiroCreditorDetails } from '~/api/queries/paymentAgreements/useAutogiroCreditorDetails';
import type { AutoGiroCreditorDetails } from '~/api/types/paymentAgreements';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import type { BGNumberPayload } from './autoGiroPayloads';
import { usePaymentAgreementAutoGiroMandatoryFormFields } from './usePaymentAgreementAutoGiroMandatoryFormFields';

type FormValues = { bgNumber?: string };

type ChosenCreditor = {
  bgNumber: string;
  details: AutoGiroCreditorDetails;
  isFromSearch: boolean;
};

const SHORTEST_BG_NUMBER = 7;

const subscription = { values: true, dirty: true, hasValidationErrors: true };

type Props = { onChoose: (creditor: ChosenCreditor) => void; onLeave: () => void };

const BgNumberForm = ({ onChoose, onLeave }: Props) => {
  const { labels, generalLabels } = useLabelProvider<
    'findBankGiroNumberButton' | 'unknownBgNumber'
  >(SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT);
  const bgNumberField = getMandatoryField(
    usePaymentAgreementAutoGiroMandatoryFormFields(),
    'bgNumber',
  );
  const { navigateRequest } = useAppNavigation();
  const form = useForm('BgNumberForm');
  const { values, dirty = false, hasValidationErrors } = useFormState<FormValues>({ subscription });
  const { bgNumber = '' } = values;
  const {
    data: details,
    isFetching,
    error,
  } = useAutogiroCreditorDetails(bgNumber.length >= SHORTEST_BG_NUMBER ? { bgNumber } : undefined);
  const { genericErrorMessage } = getFallbackErrorLabels(useSelector(localeSelector.locale));
  const failure = isRefusal(error) ? labels.unknownBgNumber : genericErrorMessage;
  const creditorName = details?.name ?? (error ? failure : undefined);

  const search = () =>
    navigateRequest(
      MutedSceneProcedures.paymentAgreementAutoGiroSearchScene({
        onSubmit: (foundBgNumber, foundDetails) => {
          form.change('bgNumber', foundBgNumber);
          onChoose({ bgNumber: foundBgNumber, details: foundDetails, isFromSearch: true });
        },
      }),
    );
  return (
    <HubSpokeContainer
      headerTitle={bgNumberField.label}
      onGoBack={useDirtyCheckHandler(dirty, onLeave)}
    >
      <KeyboardFormLayout
        submitButtonLabel={generalLabels.submitButtonTitle}
        onSubmitPress={() => details && onChoose({ bgNumber, details, isFromSearch: false })}
        isSubmitDisabled={hasValidationErrors || !details?.name}
        loading={isFetching}
      >
        <FieldTextInput
          id="bgNumber"
          mandatoryFieldConfig={bgNumberField}
          keyboardType="number-pad"
          inputFilter={keepDigits}
          informationText={hasValidationErrors || isFetching ? undefined : creditorName}
          showClearButton
          autoFocus
        />
        <View style={styles.search}>
          <ButtonPlain
            type="light"
            title={labels.findBankGiroNumberButton}
            disabled={bgNumber !== ''}
            onPress={search}
          />
        </View>
      </KeyboardFormLayout>
    </HubSpokeContainer>
  );
};

const BGNumber = ({ route }: SceneProps<BGNumberPayload>) => {
  const { payload } = route.params;
  const [initialValues] = useState<FormValues>({ bgNumber: payload.bgNumber });
  const { navigateRequest, navigateGoBack } = useAppNavigation();
  const answer = useSceneAnswer();

  const choose = ({ bgNumber, details, isFromSearch }: ChosenCreditor) => {
    const finish = (chosenNumber: string, payeeNumber?: string) =>
      answer(() => {
        payload.onSubmit(chosenNumber, payeeNumber);
        if (isFromSearch) {
          // The search still lies above this screen.
          navigateGoBack();
        }
      });
    const { name, payerNumberDescription } = details;
    if (payerNumberDescription === undefined) {
      finish(bgNumber);
      return;
    }
    navigateRequest(
      MutedSceneProcedures.paymentAgreementAutoGiroPayeeNumberScene({
        autoGiroCreditorName: name,
        autoGiroCreditorBgNumber: details.bgNumber,
        autoGiroPayeeNumberDescription: payerNumberDescription,
        onSubmit: (payeeNumber) => finish(details.bgNumber.replace('-', ''), payeeNumber),
      }),
    );
  };
  return (
    <Form<FormValues> initialValues={initialValues} onSubmit={() => undefined}>
      {() => <BgNumberForm onChoose={choose} onLeave={() => answer()} />}
    </Form>
  );
};

/** The creditor's Bankgiro number, typed or searched for. */
export const PaymentAgreementAutoGiroBGNumberScene = sceneConnect(BGNumber, {
  sceneType: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_BGNUMBER,
});

const styles = StyleSheet.create({ search: { alignItems: 'center', paddingTop: 20 } });
