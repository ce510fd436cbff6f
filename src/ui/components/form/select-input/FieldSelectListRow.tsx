/*
 * Connects a select row to a field of the surrounding form. `useSelectField` gets the options
 * along with the rules and returns the value and error to show, and a choice goes back to the form
 * through `change`.
 */
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { ListRowSelect, type ListRowSelectProps } from './ListRowSelect';
import { useSelectField } from './useSelectField';

/**
 * `title` may still be passed; the field's label is used when it is absent.
 */
type Props<Value> = Omit<ListRowSelectProps<Value>, 'value' | 'error' | 'required'> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
};

/** A list row for a choice in the surrounding form. */
export const FieldSelectListRow = <Value,>({
  id,
  options,
  mandatoryFieldConfig,
  onChange,
  title = mandatoryFieldConfig.label,
  ...rowProps
}: Props<Value>) => {
  const { value, change, isRequired, errorMessage } = useSelectField(
    id,
    options,
    mandatoryFieldConfig,
  );
  return (
    <ListRowSelect
      {...rowProps}
      title={title}
      options={options}
      value={value}
      error={errorMessage}
      required={isRequired}
      onChange={(chosen) => {
        // The form gets the choice before the caller hears of it.
        change(chosen);
        onChange?.(chosen);
      }}
    />
  );
};
