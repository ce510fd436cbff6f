import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { BoxInput, type BoxInputProps } from '~/ui/components/form/box-inputs/BoxInput';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { useTextInputScene } from '~/ui/components/form/fields/useTextInputScene';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { apiLabelMapping } from '../foreignOptions';
import { useForeignTransferMandatoryFields } from '../useForeignMandatoryFields';
import type { ForeignRowProps } from './ForeignRowProps';
import { getForeignBoxStyle } from './foreignBoxStyle';
import { useClearedWhile } from './useClearedWhile';
import { useForeignSectionState } from './useForeignSectionState';

const PaymentCodeMessageBoxInput = (groupedProps: BoxInputProps) => {
  const { foreignPaymentCodeMessageLabel: title } = usePaymentLabels();
  const field = {
    id: 'paymentCodeMessage',
    mandatoryFieldConfig: { label: title, validationRules: [] },
  };
  const { openTextInputScene, getShownText } = useTextInputScene({
    fields: [field],
    sceneTitle: title,
    colorPairBrandVariation: groupedProps.colorPairBrandVariation,
    bgVariation: 'variation3',
  });
  return (
    <BoxInput
      {...groupedProps}
      title={title}
      titleIcon="message"
      value={getShownText(field)}
      onPress={() => openTextInputScene()}
    />
  );
};

/** What the authorities want to know of payments to some countries. */
export const PaymentCodeInformationListRow = ({ validation }: ForeignRowProps) => {
  const { validateForeignTransferResponse: response } = validation;
  const { foreignPaymentCodeInformationLabel: title, foreignPaymentCodes } = usePaymentLabels();
  const mandatoryFieldConfig = useForeignTransferMandatoryFields()('paymentCode');
  const { error } = useForeignSectionState(response, ForeignFormDescriptionKeys.PAYMENT_CODE);
  const { isEnabled } = response.rules.paymentCode;
  useClearedWhile(!isEnabled, 'paymentCode');

  return isEnabled ? (
    <BoxGroup {...getForeignBoxStyle()}>
      <BoxSelectInputField
        id="paymentCode"
        mandatoryFieldConfig={mandatoryFieldConfig}
        title={title}
        sceneTitle={title}
        titleIcon="key"
        options={apiLabelMapping(response.options.paymentCode, foreignPaymentCodes)}
        error={error}
      />
      <PaymentCodeMessageBoxInput />
    </BoxGroup>
  ) : null;
};
