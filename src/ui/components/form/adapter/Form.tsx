import type { MutableState } from 'final-form';
import { Form as FinalForm, type FormProps } from 'react-final-form';

const fieldMutators = {
  /** Shows the error of a field that the customer has not been in: its value came from elsewhere. */
  setFieldTouched: (args: unknown[], { fields }: Pick<MutableState, 'fields'>) => {
    const name = String(args[0]);
    const field = fields[name];
    if (field) {
      fields[name] = { ...field, touched: Boolean(args[1]) };
    }
  },
  /** After every mutator the form checks its fields again; this one does nothing else. */
  revalidate: () => undefined,
};

/**
 * The form around all fields of this folder. Make `initialValues` once for each visit: whenever they
 * differ from those of the last render, the form starts anew with them, and only with
 * `keepDirtyOnReinitialize` do the customer's entries stay.
 */
export const Form = <Values extends object>({ mutators, ...props }: FormProps<Values>) => (
  <FinalForm<Values> {...props} mutators={mutators ?? fieldMutators} />
);
