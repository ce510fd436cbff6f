import { useEffect } from 'react';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { type AdvisorOption, filterAdvisorOptions } from './advisorOptions';

type Props = {
  mandatoryFieldConfig: MandatoryFieldConfig;
  advisorOptions: readonly AdvisorOption[];
  sender: string | undefined;
};

/** Offers whom the sender can write to. */
export const ReceiverField = ({ mandatoryFieldConfig, advisorOptions, sender }: Props) => {
  const { getValue, setValue } = useFormValues();
  const options = filterAdvisorOptions(advisorOptions, sender);
  const isWithoutOption = options.length === 0 && Boolean(getValue('advisor'));

  useEffect(() => {
    // While the list is on its way, a receiver chosen before the form was opened stays.
    if (isWithoutOption && advisorOptions.length > 0) {
      setValue('advisor', undefined);
    }
  });
  return (
    <BoxSelectInputField
      id="advisor"
      mandatoryFieldConfig={mandatoryFieldConfig}
      options={options}
      sceneTitle={mandatoryFieldConfig.label}
    />
  );
};
