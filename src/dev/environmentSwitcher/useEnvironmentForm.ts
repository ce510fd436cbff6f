/*
 * Gives the controls the form's values, whether they differ from the initial ones, and a way to
 * change several fields at once.
 */
import { useForm, useFormState } from 'react-final-form';
import { shallowEqual } from 'react-redux';
import type { EnvironmentSwitcherFormValues } from './EnvironmentSwitcherFormValues';

const subscription = { values: true, initialValues: true };

/** One choice often brings others along, so the controls share the whole form. */
export const useEnvironmentForm = () => {
  const form = useForm<EnvironmentSwitcherFormValues>('useEnvironmentForm');
  const { values, initialValues } = useFormState<EnvironmentSwitcherFormValues>({ subscription });
  return {
    values,
    isModified: !shallowEqual(values, initialValues),
    change: (changes: Partial<EnvironmentSwitcherFormValues>) =>
      form.batch(() => {
        // Keys whose value is undefined are applied too, which is how a switch clears the
        // customer. The batch notifies subscribers after the last field.
        for (const name of Object.keys(changes) as (keyof EnvironmentSwitcherFormValues)[]) {
          form.change(name, changes[name]);
        }
      }),
  };
};
