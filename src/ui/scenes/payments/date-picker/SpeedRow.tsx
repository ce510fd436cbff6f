import type { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { compileTemplateTextSelectedPaymentSpeedOptionAccessibilityLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { FieldSelectListRow } from '~/ui/components/form/select-input/FieldSelectListRow';
import type { PaymentDatePickerPayload } from '../shared/PaymentDatePickerPayload';

type Props = Pick<
  PaymentDatePickerPayload,
  'speedOptionListRowTitle' | 'mandatoryFieldConfigMoneyTransferPaymentSpeed'
> & {
  options: readonly SelectOption<MoneyTransferPaymentSpeedType>[];
  speed: MoneyTransferPaymentSpeedType;
  onChange: (speed: MoneyTransferPaymentSpeedType) => void;
};

/** How fast the money is to arrive. */
export const SpeedRow = ({
  speedOptionListRowTitle,
  mandatoryFieldConfigMoneyTransferPaymentSpeed,
  options,
  speed,
  onChange,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const selectedPaymentSpeedOption = options.find(({ value }) => value === speed)?.label ?? '';
  return (
    <FieldSelectListRow
      id="moneyTransferPaymentSpeed"
      title={speedOptionListRowTitle}
      sceneTitle={speedOptionListRowTitle}
      options={options}
      mandatoryFieldConfig={mandatoryFieldConfigMoneyTransferPaymentSpeed}
      onChange={onChange}
      accessibilityLabel={generalLabels.accessibilityPaymentSpeedOptionsLabel}
      accessibilityHint={generalLabels.accessibilityDoubleTapToEdit}
      accessibilityValue={{
        text: compileTemplateTextSelectedPaymentSpeedOptionAccessibilityLabel(
          generalLabels.accessibilitySelectedPaymentSpeedOptionLabel,
          { selectedPaymentSpeedOption },
        ),
      }}
    />
  );
};
