import { useState } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

type FocusProps = {
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
};

/** Whether an input has the focus. */
export const useInputFocus = ({ onFocus, onBlur }: FocusProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return {
    isFocused,
    focusProps: {
      onFocus: (event: FocusEvent) => {
        onFocus?.(event);
        setIsFocused(true);
      },
      onBlur: (event: BlurEvent) => {
        onBlur?.(event);
        setIsFocused(false);
      },
    },
  };
};
