import { useEffect, useRef } from 'react';

export type TextChangeProps = {
  value?: string;
  onChangeText?: (text: string) => void;
  /** Runs first on every new text, for instance to keep digits only. */
  inputFilter?: (text: string) => string;
  maxLength?: number;
  /** Takes the characters that a longer text, such as a pasted one, had beyond `maxLength`. */
  onOverflow?: (overflow: string) => void;
  onMaxLengthReached?: (text: string) => void;
  /** Told when a character of a full text is deleted. */
  onMaxLengthLeave?: (text: string) => void;
};

/** The value before the present one, however often the present one was drawn. */
const usePreviousValue = (value: string | undefined) => {
  const values = useRef({ previous: value, current: value });
  useEffect(() => {
    if (values.current.current !== value) {
      values.current = { previous: values.current.current, current: value };
    }
  }, [value]);
  return values;
};

/** Takes the texts of an input, and tells the owner what became of them. */
export const useTextChange = ({
  value,
  onChangeText,
  inputFilter,
  maxLength = 0,
  onOverflow,
  onMaxLengthReached,
  onMaxLengthLeave,
}: TextChangeProps) => {
  const values = usePreviousValue(value);

  return (newText: string) => {
    const filtered = inputFilter ? inputFilter(newText) : newText;
    const text = maxLength > 0 ? filtered.slice(0, maxLength) : filtered;
    const overflow = filtered.slice(text.length);

    onChangeText?.(text);
    if (maxLength > 0 && text.length >= maxLength) {
      onMaxLengthReached?.(text);
    }
    if (overflow) {
      onOverflow?.(overflow);
    }
    const lengthBelow = maxLength - 1;
    const { previous } = values.current;
    if (lengthBelow > 0 && previous?.length === lengthBelow && text.length === lengthBelow) {
      onMaxLengthLeave?.(text);
    }
  };
};
