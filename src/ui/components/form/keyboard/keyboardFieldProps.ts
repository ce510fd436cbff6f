import type { ReturnKeyTypeOptions, TextInputProps } from 'react-native';
import type { InputRef } from '../text-input/TextInputView';

export type KeyboardFieldOptions = {
  lastInputSubmitReturnType?: ReturnKeyTypeOptions;
  lastInputNormalReturnType?: ReturnKeyTypeOptions;
  nextInputReturnType?: ReturnKeyTypeOptions;
};

/** The return key goes from each field to the next; on the last one it submits, if there is a submit. */
export const keyboardFieldProps = (
  inputRefs: readonly InputRef[],
  index: number,
  submit?: () => unknown,
  {
    lastInputSubmitReturnType = 'done',
    lastInputNormalReturnType = 'default',
    nextInputReturnType = 'next',
  }: KeyboardFieldOptions = {},
): Pick<TextInputProps, 'onSubmitEditing' | 'returnKeyType'> => {
  const isLast = index === inputRefs.length - 1;
  if (isLast && submit) {
    return { onSubmitEditing: () => submit(), returnKeyType: lastInputSubmitReturnType };
  }
  return {
    onSubmitEditing: () => inputRefs[index + 1]?.current?.focus(),
    returnKeyType: isLast ? lastInputNormalReturnType : nextInputReturnType,
  };
};
