/*
 * Ties a Select to a field of the surrounding form: useRuledField gives the value and its setter,
 * and the caller's onChange is called after that setter.
 */
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { Select, type SelectProps } from './Select';

type Props<Value> = Omit<SelectProps<Value>, 'value'> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
};

export const FieldSelect = <Value,>({
  id,
  mandatoryFieldConfig,
  onChange,
  ...selectProps
}: Props<Value>) => {
  const { value, change } = useRuledField<Value>(id, mandatoryFieldConfig.validationRules);
  // A field without a value shows the first option, but showing it doesn't store it here.
  return (
    <Select
      {...selectProps}
      value={value || selectProps.options[0]?.value}
      onChange={(chosen) => {
        change(chosen);
        onChange?.(chosen);
      }}
    />
  );
};
