import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldSelectListRow } from '~/ui/components/form/select-input/FieldSelectListRow';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { ForeignSubFormPayload } from '../ForeignSubFormPayload';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { apiLabelMapping } from '../foreignOptions';
import { useForeignFeeLabels } from '../useForeignFeeLabels';
import { useForeignTransferMandatoryFields } from '../useForeignMandatoryFields';
import { useForeignTransferSubmitHandlerPv2 } from '../useForeignTransferSubmitHandlerPv2';
import { ForeignFieldDatePicker } from './ForeignFieldDatePicker';

/** The day of the transfer, for which the bank says how fast it can be, and what that costs. */
export const PaymentSharedForeignDateInformation = ({
  formValues,
  onSubmit,
  ...payload
}: ForeignSubFormPayload) => {
  const { labels, generalLabels } = useLabelProvider<'dateInformationSceneTitle'>(
    SceneType.FOREIGN_TRANSFER,
  );
  const { foreignTransferPriorities } = usePaymentLabels();
  const { getPriorityFeeLabel } = useForeignFeeLabels();
  const getField = useForeignTransferMandatoryFields();
  const [response, setResponse] = useState(payload.validateForeignTransferResponse);
  const [isDateMoved, setIsDateMoved] = useState(payload.automaticallyChangedDate);
  const isSubmitPressed = useRef(false);
  const answer = useSceneAnswer();
  const { foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    errorScene: ForeignFormDescriptionKeys.DATE,
    validateForeignTransferResponse: response,
    updateValidateForeignTransferResponse: setResponse,
    automaticallyChangedDate: isDateMoved,
    setAutomaticallyChangedDate: setIsDateMoved,
    futurePaymentCombinedKey: payload.futurePaymentCombinedKey,
  });
  const options = apiLabelMapping(
    response.options.transferPriority,
    foreignTransferPriorities,
    ({ fee }) =>
      getPriorityFeeLabel(fee, response.foreignTransfer.currencyCode ?? formValues.currencyCode),
  );

  return (
    <Form<ForeignTransferFormValues>
      initialValues={formValues}
      onSubmit={(values, form) =>
        foreignSubmitHandler({
          values,
          form,
          onPassed: ({ result }, automaticallyChangedDate) => {
            // Each day that is looked at is checked; only the button takes it over.
            if (isSubmitPressed.current) {
              answer(() =>
                onSubmit({
                  formValues: values,
                  validateForeignTransferResponse: result,
                  automaticallyChangedDate,
                }),
              );
            }
          },
        })
      }
    >
      {({ values, handleSubmit }) => (
        <HubSpokeContainer headerTitle={labels.dateInformationSceneTitle}>
          <ScrollView contentContainerStyle={styles.content}>
            <ForeignFieldDatePicker
              mandatoryFieldConfig={getField('transferDate')}
              onChangeHandler={handleSubmit}
            />
            <BankCountry exclude={Country.FO}>
              <FieldSelectListRow
                id="transferPriority"
                mandatoryFieldConfig={getField('transferPriority')}
                sceneTitle={getField('transferPriority').label}
                options={options}
                subtitle={options.find(({ value }) => value === values.transferPriority)?.note}
              />
            </BankCountry>
          </ScrollView>
          <SceneFooterButton
            title={generalLabels.submitButtonTitle}
            onPress={() => {
              isSubmitPressed.current = true;
              return handleSubmit();
            }}
          />
        </HubSpokeContainer>
      )}
    </Form>
  );
};

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingBottom: 20 } });
