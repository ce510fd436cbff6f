import { getIn } from 'final-form';
import { useForm, useFormState } from 'react-final-form';

const subscription = { values: true };

/** Reads and writes fields of the surrounding form that are edited elsewhere, by their names. */
export const useFormValues = () => {
  const form = useForm('useFormValues');
  const { values } = useFormState({ subscription });
  return {
    getValue: (name: string): unknown => getIn(values ?? {}, name),
    /** Shows the field's error at once, if the new value has one. */
    setValue: (name: string, value: unknown) => {
      form.change(name, value);
      form.mutators.setFieldTouched?.(name, true);
    },
  };
};
