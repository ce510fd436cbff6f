import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';
import { BoxInputSwitch, type BoxInputSwitchProps } from './BoxInputSwitch';

type Props = Omit<BoxInputSwitchProps, 'value' | 'required' | 'onValueChange'> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
  onValueChange?: (value: boolean) => void;
};

/** A yes or no of the surrounding form. It shows no error: its form just can't be submitted. */
export const BoxInputSwitchField = ({
  id,
  mandatoryFieldConfig,
  onValueChange,
  ...boxProps
}: Props) => {
  const { value, change, isRequired } = useRuledField<boolean>(
    id,
    mandatoryFieldConfig.validationRules,
  );
  return (
    <BoxInputSwitch
      {...boxProps}
      value={Boolean(value)}
      required={isRequired}
      onValueChange={(isOn) => {
        change(isOn);
        onValueChange?.(isOn);
      }}
    />
  );
};
