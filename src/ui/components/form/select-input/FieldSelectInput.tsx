/*
 * Connects a select input to a field of the surrounding form. The value, the error and the
 * required mark come from the field and its rules, so callers cannot pass them; a choice goes back
 * through `change`.
 */
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';
import { SelectInputEntity, type SelectInputEntityProps } from './SelectInputEntity';

type Props<Value> = Omit<
  SelectInputEntityProps<Value>,
  'value' | 'label' | 'error' | 'required'
> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
};

/** Among text fields, one for a choice in the surrounding form. */
export const FieldSelectInput = <Value,>({
  id,
  mandatoryFieldConfig: { label, validationRules },
  onChange,
  ...inputProps
}: Props<Value>) => {
  const { value, change, isRequired, errorMessage } = useRuledField<Value>(id, validationRules);
  return (
    <SelectInputEntity
      {...inputProps}
      label={label}
      value={value}
      error={errorMessage}
      required={isRequired}
      onChange={(chosen) => {
        // The form is told first, then the caller's own handler.
        change(chosen);
        onChange?.(chosen);
      }}
    />
  );
};
