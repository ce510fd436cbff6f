import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { apiLabelMapping } from '../foreignOptions';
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
  useClearedWhile(!isEnabled, 'clearingCode');

  return isEnabled ? (
    <BoxSelectInputField
      {...getForeignBoxStyle()}
      id="clearingCode"
      mandatoryFieldConfig={mandatoryFieldConfig}
      title={title}
      sceneTitle={title}
      titleIcon="questionmark"
      options={apiLabelMapping(response.options.clearingCode, foreignClearingCodes)}
      error={error}
      disabled={payloadType === PaymentPayloadType.EDIT_FUTURE}
    />
  ) : null;
};
