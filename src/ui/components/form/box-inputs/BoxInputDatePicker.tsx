import { type DateValue, toDateTimeString } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { DatePickerScenePayload } from '../date-picker/DatePickerScenePayload';
import { BoxInput } from './BoxInput';
import { BoxInputDetached, type BoxInputDetachedProps } from './BoxInputDetached';

export type BoxInputDatePickerProps = Omit<
  BoxInputDetachedProps,
  'value' | 'onPress' | 'buttonIcon'
> &
  Pick<
    DatePickerScenePayload,
    'initialDate' | 'minDate' | 'maxDate' | 'disabledDays' | 'showClearButton'
  > & {
    value?: DateValue;
    /** Without a date once it is cleared. */
    onChange?: (date?: Date) => void;
    /** Of the screen with the calendar; by default, the title of the box. */
    sceneTitle?: string;
    /** With the date in a button of its own. */
    boxDetached?: boolean;
  };

/** A box with a date, which is picked from a calendar on a screen of its own. */
export const BoxInputDatePicker = ({
  value,
  onChange,
  sceneTitle,
  boxDetached = true,
  initialDate,
  minDate,
  maxDate,
  disabledDays,
  showClearButton,
  ...boxProps
}: BoxInputDatePickerProps) => {
  const { formatShortDate } = useIntl();
  const { navigateRequest } = useAppNavigation();

  const openSelectScene = () => {
    const payload: DatePickerScenePayload = {
      date: value ? toDateTimeString(value) : undefined,
      initialDate,
      minDate,
      maxDate,
      disabledDays,
      showClearButton,
      onDatePicked: (date) => date && onChange?.(date),
      onClearDate: () => onChange?.(),
    };
    navigateRequest(MutedSceneProcedures.datePickerScene(payload, sceneTitle ?? boxProps.title));
  };

  const shownProps = {
    ...boxProps,
    value: value ? formatShortDate(value) : '',
    onPress: openSelectScene,
  };
  return boxDetached ? (
    <BoxInputDetached {...shownProps} buttonIcon="calendarStroke" />
  ) : (
    <BoxInput {...shownProps} titleIcon="calendarStroke" />
  );
};
