import { useEffect } from 'react';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';
import { findOption } from '../select-input/useSelectScene';
import { BoxSelectInput, type BoxSelectInputProps } from './BoxSelectInput';

type Props<Value> = Omit<BoxSelectInputProps<Value>, 'value' | 'required'> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
};

/** A choice in the surrounding form. */
export const BoxSelectInputField = <Value,>({
  id,
  options,
  mandatoryFieldConfig: { label, validationRules },
  onChange,
  title = label,
  error,
  ...boxProps
}: Props<Value>) => {
  const { value, change, isRequired, errorMessage } = useRuledField<Value>(id, validationRules);

  const [firstOption] = options;
  const isOutdated = Boolean(value) && firstOption && !findOption(options, value);
  useEffect(() => {
    // A choice that is no longer offered.
    if (isOutdated) {
      change(firstOption.value);
    }
  });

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
