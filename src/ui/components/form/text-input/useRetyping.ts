import { useEffect, useState } from 'react';
import type { FocusEvent } from 'react-native';

type BrowserInput = { value?: string; selectionStart?: number; selectionEnd?: number };

/** The Tab key selects the whole text in browsers; phones tell nothing of the kind. */
const isAllSelected = ({ target }: FocusEvent) => {
  const input = target as unknown as BrowserInput | null;
  return (
    Boolean(input?.value) &&
    input?.selectionStart === 0 &&
    input.selectionEnd === input.value?.length
  );
};

/**
 * Selects the text of a field that is typed anew, so that the next key replaces it. When the field gets the
 * focus, its formatted text gives way to the typed one, and the browser's own selection ends.
 */
export const useRetyping = (value = '', isRetyped = () => false) => {
  const [retypedText, setRetypedText] = useState<string>();
  // Selected once: from then on the customer moves the cursor.
  useEffect(() => {
    if (retypedText !== undefined) {
      setRetypedText(undefined);
    }
  }, [retypedText]);
  return {
    selection:
      retypedText !== undefined && retypedText === value
        ? { start: 0, end: value.length }
        : undefined,
    onFocus: (event: FocusEvent) => {
      if (value && (isRetyped() || isAllSelected(event))) {
        setRetypedText(value);
      }
    },
  };
};
