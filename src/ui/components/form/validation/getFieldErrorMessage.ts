type FieldErrorState = {
  error?: string;
  /** The customer has been in the field and left it, or the app has filled it. */
  touched?: boolean;
  submitError?: string;
  modifiedSinceLastSubmit?: boolean;
};

export const getFieldErrorMessage = ({
  error,
  touched,
  submitError,
  modifiedSinceLastSubmit,
}: FieldErrorState): string | undefined => {
  if (error && touched) {
    return error;
  }
  return submitError && !modifiedSinceLastSubmit ? submitError : undefined;
};
