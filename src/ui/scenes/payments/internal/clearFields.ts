import type { FormApi } from 'final-form';

/** Empties several fields at once: no half of them is ever drawn. */
export const clearFields = <Values extends object>(
  form: FormApi<Values>,
  fields: readonly (keyof Values)[],
) =>
  form.batch(() => {
    for (const field of fields) {
      form.change(field, undefined);
    }
  });
