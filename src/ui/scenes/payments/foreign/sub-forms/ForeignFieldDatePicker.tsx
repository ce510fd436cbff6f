import { useState } from 'react';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { defaultForeignTransferDaysPayload } from '~/api/queries/payments/useForeignTransferDays';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { useFetchAndMapForeignTransferDays } from '~/ui/scenes/payments/internal/useFetchAndMapForeignTransferDays';
import { FieldDatePickerPV2 } from './FieldDatePickerPV2';

type Props = { mandatoryFieldConfig: MandatoryFieldConfig; onChangeHandler: () => void };

/** The days on which money goes abroad. */
export const ForeignFieldDatePicker = ({ mandatoryFieldConfig, onChangeHandler }: Props) => {
  const [daysWindow] = useState(defaultForeignTransferDaysPayload);
  const { data: days, error } = useFetchAndMapForeignTransferDays(daysWindow);
  useErrorHandler(days ? null : error, NO_ACTION_ERROR_CONFIG);
  return days ? (
    <FieldDatePickerPV2
      id="transferDate"
      mandatoryFieldConfig={mandatoryFieldConfig}
      minDate={getBankDay()}
      maxDate={days.maxDate}
      disabledDays={days.disabledDays}
      onChange={onChangeHandler}
    />
  ) : null;
};
