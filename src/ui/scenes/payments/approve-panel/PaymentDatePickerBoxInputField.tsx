import type { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import type { DateValue } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import {
  compileTemplateTextPaymentDateCalenderAccessibilityValue,
  compileTemplateTextPaymentDateCalenderWithSpeedOptionsAccessibilityValue,
} from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import {
  BoxInputDetached,
  type BoxInputDetachedProps,
} from '~/ui/components/form/box-inputs/BoxInputDetached';
import type {
  PaymentDatePickerPayload,
  PickedPaymentDate,
} from '~/ui/scenes/payments/shared/PaymentDatePickerPayload';
import { speedOptionsToLabels } from '~/ui/scenes/payments/shared/speedOptionDates';

type Props = Pick<BoxInputDetachedProps, 'titleIcon' | 'stretchBorder'> &
  Omit<PaymentDatePickerPayload, 'onChange' | 'date' | 'moneyTransferPaymentSpeed'> & {
    /** The names of the form's fields. */
    idDate: string;
    idMoneyTransferPaymentSpeed: string;
    /** Of the screen with the calendar. */
    paymentDatePickerSceneTitle: string;
    onChangeValues?: (picked: PickedPaymentDate) => void;
  };

/** The date of a payment and its speed, which are chosen together on a screen of their own. */
export const PaymentDatePickerBoxInputField = ({
  idDate,
  idMoneyTransferPaymentSpeed,
  titleIcon,
  stretchBorder,
  paymentDatePickerSceneTitle,
  onChangeValues,
  ...pickerOptions
}: Props) => {
  const { formatShortDate, formatAccessibleDate } = useIntl();
  const { generalLabels } = useLabelProvider();
  const { navigateRequest } = useAppNavigation();
  const {
    mandatoryFieldConfigDate,
    mandatoryFieldConfigMoneyTransferPaymentSpeed,
    paymentSpeedConfig,
    speedOptionLabels,
  } = pickerOptions;
  const dateField = useRuledField<DateValue>(idDate, mandatoryFieldConfigDate.validationRules);
  const speedField = useRuledField<MoneyTransferPaymentSpeedType>(
    idMoneyTransferPaymentSpeed,
    mandatoryFieldConfigMoneyTransferPaymentSpeed.validationRules,
  );
  const date = dateField.value;
  const speed =
    paymentSpeedConfig.options.length > 1
      ? speedOptionsToLabels(speedOptionLabels)(speedField.value).label
      : undefined;

  // Of an empty text, the template's placeholder would be read out.
  const transferDate = date ? formatAccessibleDate(date) : ' ';
  const spokenValue = speed
    ? compileTemplateTextPaymentDateCalenderWithSpeedOptionsAccessibilityValue(
        generalLabels.accessibilityPaymentCalenderWithSpeedOptionValue,
        { transferDate, paymentSpeedOption: speed },
      )
    : compileTemplateTextPaymentDateCalenderAccessibilityValue(
        generalLabels.accessibilityPaymentCalenderValue,
        { transferDate },
      );

  const openPicker = () => {
    const payload: PaymentDatePickerPayload = {
      ...pickerOptions,
      date,
      moneyTransferPaymentSpeed: speedField.value,
      onChange: (picked) => {
        if (picked) {
          dateField.change(picked.date);
          speedField.change(picked.moneyTransferPaymentSpeed);
          onChangeValues?.(picked);
        }
      },
    };
    navigateRequest(
      MutedSceneProcedures.paymentDatePickerScene(payload, paymentDatePickerSceneTitle),
    );
  };
  return (
    <BoxInputDetached
      title={mandatoryFieldConfigDate.label}
      titleIcon={titleIcon}
      stretchBorder={stretchBorder}
      required={dateField.isRequired}
      value={date ? formatShortDate(date) : ''}
      note={speed}
      onPress={openPicker}
      accessibilityLabel={generalLabels.accessibilityCalendarLabel}
      accessibilityHint={generalLabels.accessibilityDoubleTapToEdit}
      accessibilityValue={{ text: spokenValue }}
    />
  );
};
