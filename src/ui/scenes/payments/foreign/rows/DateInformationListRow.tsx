import { useFormState } from 'react-final-form';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentSharedForeignFormSceneConsumer } from '../ForeignSubFormPayload';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { useForeignFeeLabels } from '../useForeignFeeLabels';
import { useForeignTransferMandatoryFields } from '../useForeignMandatoryFields';
import { useForeignSubForm } from '../useForeignSubForm';
import type { ForeignRowProps } from './ForeignRowProps';
import { getForeignBoxStyle } from './foreignBoxStyle';
import { useForeignSectionState } from './useForeignSectionState';

const subscription = { values: true };

/** When the money is sent, and how fast. */
export const DateInformationListRow = ({ validation, panelValidationCheck }: ForeignRowProps) => {
  const { foreignTransfer, options } = validation.validateForeignTransferResponse;
  const labels = usePaymentLabels();
  const { formatShortDate } = useIntl();
  const { getPriorityFeeLabel } = useForeignFeeLabels();
  const priorityTitle = useForeignTransferMandatoryFields()('transferPriority').label;
  const { values } = useFormState<ForeignTransferFormValues>({ subscription });
  const { transferDate, transferPriority = '' } = values;
  const edit = useForeignSubForm(validation, panelValidationCheck);
  const section = useForeignSectionState(
    validation.validateForeignTransferResponse,
    ForeignFormDescriptionKeys.DATE,
  );
  const priority = options.transferPriority.find(({ value }) => value === transferPriority);

  const openDate = () =>
    edit(PaymentSharedForeignFormSceneConsumer.DATE_INFORMATION, [
      'transferDate',
      'transferPriority',
    ]);
  return (
    <BoxGroup {...getForeignBoxStyle()}>
      <BoxInput
        {...section}
        title={labels.foreignDateInformationLabel}
        titleIcon="calendarStroke"
        value={transferDate && formatShortDate(transferDate)}
        onPress={openDate}
      />
      <BoxInput
        title={priorityTitle}
        titleIcon="arrowTowards"
        value={getLabelMapping(labels.foreignTransferPriorities, transferPriority)}
        subtitleColor={colorScheme.commonColors.payment.fg.color}
        subValueLabel={getPriorityFeeLabel(
          priority?.fee,
          foreignTransfer.currencyCode ?? values.currencyCode,
        )}
        onPress={openDate}
      />
    </BoxGroup>
  );
};
