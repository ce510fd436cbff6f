import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useSelectField } from '../select-input/useSelectField';
import { BoxSelectInput, type BoxSelectInputProps } from './BoxSelectInput';

type Props<Value> = Omit<BoxSelectInputProps<Value>, 'value' | 'required'> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
};

/** A box for a choice in the surrounding form. */
export const BoxSelectInputField = <Value,>({
  id,
  options,
  mandatoryFieldConfig,
  onChange,
  title = mandatoryFieldConfig.label,
  error,
  ...boxProps
}: Props<Value>) => {
  const { value, change, isRequired, errorMessage } = useSelectField(
    id,
    options,
    mandatoryFieldConfig,
  );
  return (
    <BoxSelectInput
      {...boxProps}
      title={title}
      options={options}
      value={value}
      required={isRequired}
      error={error ?? errorMessage}
      onChange={(chosen) => {
        change(chosen);
        onChange?.(chosen);
      }}
    />
  );
};
