import { type FieldState, getIn } from 'final-form';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useForm } from 'react-final-form';

type FieldError = string | undefined;

/** Gives the field's error text; `values` are those of the whole form. */
export type FieldValidator<Value> = (
  value: Value | undefined,
  values: object,
) => FieldError | Promise<FieldError>;

const subscription = {
  value: true,
  valid: true,
  error: true,
  touched: true,
  submitError: true,
  modifiedSinceLastSubmit: true,
};

const isSameState = (a: FieldState, b: FieldState) =>
  a.name === b.name &&
  Object.keys(subscription).every(
    (key) => a[key as keyof typeof subscription] === b[key as keyof typeof subscription],
  );

type Options<Value> = {
  validate?: FieldValidator<Value>;
  /** The form checks a field when a value changes, and also when this does. */
  validationKey?: string | boolean;
};

/**
 * One field of the surrounding form. Several components may use the same name: they share the value,
 * and the validators of all of them count. The value outlives the component, so that the panels of a
 * form can close and open again; the form library's own hook would put the initial value back.
 */
export const useFormField = <Value>(
  name: string,
  { validate, validationKey }: Options<Value> = {},
) => {
  const form = useForm('useFormField');
  const currentValidate = useRef(validate);
  const checkedKey = useRef(validationKey);

  const readState = (): FieldState<Value> =>
    form.getFieldSnapshot(name) ?? {
      name,
      value: getIn(form.getState().values ?? {}, name),
      valid: true,
      blur: () => form.blur(name),
      change: (value) => form.change(name, value),
      focus: () => form.focus(name),
    };
  const [state, setState] = useState(readState);
  const field = state.name === name ? state : readState();

  useLayoutEffect(() => {
    currentValidate.current = validate;
  });

  useEffect(
    () =>
      form.registerField(
        name,
        (next) => setState((previous) => (isSameState(previous, next) ? previous : next)),
        subscription,
        // The bank's null is no value either: rules leave optional fields alone that have none.
        {
          getValidator: () => (value, values) =>
            currentValidate.current?.(value ?? undefined, values),
        },
      ),
    [form, name],
  );

  useEffect(() => {
    if (checkedKey.current !== validationKey) {
      checkedKey.current = validationKey;
      form.mutators.revalidate?.();
    }
  }, [form, validationKey]);

  return {
    value: field.value,
    isValid: field.valid !== false,
    /** What `getFieldErrorMessage` chooses the text from. */
    errorState: {
      error: field.error as FieldError,
      touched: field.touched,
      submitError: field.submitError as FieldError,
      modifiedSinceLastSubmit: field.modifiedSinceLastSubmit,
    },
    change: (value: Value | undefined) => form.change(name, value),
    focus: () => form.focus(name),
    blur: () => form.blur(name),
  };
};
