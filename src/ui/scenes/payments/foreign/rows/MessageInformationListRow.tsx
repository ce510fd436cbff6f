import { useForm } from 'react-final-form';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import type { TextFieldValues } from '~/ui/components/form/fields/TextInputScenePayload';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { chooseForeignResponse } from '../chooseForeignResponse';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { useForeignTransferMandatoryFields } from '../useForeignMandatoryFields';
import { useForeignTakeOver } from '../useForeignTakeOver';
import { useForeignTransferSubmitHandlerPv2 } from '../useForeignTransferSubmitHandlerPv2';
import type { ForeignRowProps } from './ForeignRowProps';
import { useForeignSectionState } from './useForeignSectionState';

const { MESSAGE } = ForeignFormDescriptionKeys;

/** What the receiver is told. The bank checks it before it is taken over. */
export const MessageInformationListRow = ({
  validation,
  panelValidationCheck,
}: ForeignRowProps) => {
  const { foreignMessageInformationLabel: title } = usePaymentLabels();
  const form = useForm<ForeignTransferFormValues>('MessageInformationListRow');
  const mandatoryFieldConfig = useForeignTransferMandatoryFields()('messageToPayee');
  const { error } = useForeignSectionState(validation.validateForeignTransferResponse, MESSAGE);
  const takeOver = useForeignTakeOver(validation);
  const { foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    ...validation,
    updateValidateForeignTransferResponse: undefined,
    errorScene: MESSAGE,
  });

  const checkMessage = ({ messageToPayee }: TextFieldValues, accept: () => void) => {
    const formValues = { ...form.getState().values, messageToPayee };
    return foreignSubmitHandler({
      values: formValues,
      form,
      onPassed: (answer, automaticallyChangedDate) => {
        accept();
        takeOver(['messageToPayee'], {
          formValues,
          validateForeignTransferResponse: chooseForeignResponse(
            answer,
            automaticallyChangedDate,
            validation,
          ),
          automaticallyChangedDate,
        });
        panelValidationCheck();
      },
    });
  };

  return (
    <BoxTextInputFields
      colorPairBrandVariation={colorScheme.commonColors.payment}
      backgroundVariation="variation2"
      title={title}
      sceneTitle={title}
      fields={[{ id: 'messageToPayee', mandatoryFieldConfig, fieldIcon: 'message', error }]}
      keyboardFieldOptions={{ lastInputSubmit: true }}
      handleSubmitValidation={checkMessage}
    />
  );
};
