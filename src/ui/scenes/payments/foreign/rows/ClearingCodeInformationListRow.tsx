import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { apiLabelMapping, withPresentOption } from '../foreignOptions';
import { useForeignTransferMandatoryFields } from '../useForeignMandatoryFields';
import type { ForeignRowProps } from './ForeignRowProps';
import { getForeignBoxStyle } from './foreignBoxStyle';
import { useClearedWhile } from './useClearedWhile';
import { useForeignSectionState } from './useForeignSectionState';

/** What the money is for, where the receiver's country asks for that. */
export const ClearingCodeInformationListRow = ({ payloadType, validation }: ForeignRowProps) => {
  const { validateForeignTransferResponse: response } = validation;
  const { foreignClearingCodeInformationLabel: title, foreignClearingCodes } = usePaymentLabels();
  const mandatoryFieldConfig = useForeignTransferMandatoryFields()('clearingCode');
  const { error } = useForeignSectionState(response, ForeignFormDescriptionKeys.CLEARING_CODE);
  const { isEnabled } = response.rules.clearingCode;
  const chosen = useFormField<string>('clearingCode').value;
  const isFixed = payloadType === PaymentPayloadType.EDIT_FUTURE;
  const { clearingCode: offered } = response.options;
  useClearedWhile(!isEnabled, 'clearingCode');

  return isEnabled ? (
    <BoxSelectInputField
      {...getForeignBoxStyle()}
      id="clearingCode"
      mandatoryFieldConfig={mandatoryFieldConfig}
      title={title}
      sceneTitle={title}
      titleIcon="questionmark"
      options={apiLabelMapping(
        isFixed ? withPresentOption(offered, chosen) : offered,
        foreignClearingCodes,
      )}
      error={error}
      disabled={isFixed}
    />
  ) : null;
};
