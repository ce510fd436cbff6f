import type { CostType } from '~/api/types/foreignTransfers';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { apiLabelMapping, withPresentOption } from '../foreignOptions';
import { useForeignFeeLabels } from '../useForeignFeeLabels';
import { useForeignTransferMandatoryFields } from '../useForeignMandatoryFields';
import { useNewFeeEstimate } from '../useNewFeeEstimate';
import type { ForeignRowProps } from './ForeignRowProps';
import { getForeignBoxStyle } from './foreignBoxStyle';
import { useClearedWhile } from './useClearedWhile';
import { useForeignSectionState } from './useForeignSectionState';

/** Who pays the charges. */
export const CostTypeInformationListRow = ({ payloadType, validation }: ForeignRowProps) => {
  const { validateForeignTransferResponse: response } = validation;
  const { foreignCostInformationLabel: title, foreignCostTypes } = usePaymentLabels();
  const { getFeeLabel } = useForeignFeeLabels();
  const mandatoryFieldConfig = useForeignTransferMandatoryFields()('costType');
  const { error } = useForeignSectionState(response, ForeignFormDescriptionKeys.COST_TYPE);
  const estimateAnew = useNewFeeEstimate(validation);
  const chosen = useFormField<CostType>('costType').value;
  const isFixed = payloadType === PaymentPayloadType.EDIT_FUTURE;
  const { costType: offered } = response.options;
  const options = apiLabelMapping(
    isFixed ? withPresentOption(offered, chosen) : offered,
    foreignCostTypes,
    ({ fee }) => fee && getFeeLabel(fee),
  );
  const isOffered = offered.length > 0;
  useClearedWhile(!isOffered, 'costType');

  return isOffered ? (
    <BoxSelectInputField
      {...getForeignBoxStyle()}
      id="costType"
      mandatoryFieldConfig={mandatoryFieldConfig}
      title={title}
      sceneTitle={title}
      titleIcon="coinsThree"
      options={options}
      subtitleColor={colorScheme.commonColors.payment.fg.color}
      subValueLabel={options.find(({ value }) => value === chosen)?.note}
      error={error}
      onChange={estimateAnew}
      disabled={isFixed}
    />
  ) : null;
};
