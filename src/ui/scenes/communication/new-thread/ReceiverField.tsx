import { useEffect } from 'react';
import {
  type MandatoryFieldConfig,
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { type AdvisorOption, filterAdvisorOptions } from './advisorOptions';

/** Nobody can read a message without a receiver, whatever the bank's content says. */
const isRequired: ValidationRule = { type: ValidationRuleType.Required, value: true, priority: 0 };

type Props = {
  mandatoryFieldConfig: MandatoryFieldConfig;
  advisorOptions: readonly AdvisorOption[];
  sender: string | undefined;
};

/** Offers whom the sender can write to. */
export const ReceiverField = ({
  mandatoryFieldConfig: { label, validationRules },
  advisorOptions,
  sender,
}: Props) => {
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
      mandatoryFieldConfig={{ label, validationRules: [...validationRules, isRequired] }}
      options={options}
      sceneTitle={label}
    />
  );
};
