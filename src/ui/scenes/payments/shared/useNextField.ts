import { type ComponentRef, useRef } from 'react';
import type { TextInput, TextInputKeyPressEvent } from 'react-native';

const MOMENT = 1000;

/**
 * The field that gets the focus after the last digit of another one. What stands there is replaced: behind
 * an old account number, the digits of a new one would make a third.
 */
export const useNextField = () => {
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const movedAt = useRef(0);
  const hasJustMoved = () => Date.now() - movedAt.current < MOMENT;
  return {
    moveOn: () => {
      movedAt.current = Date.now();
      inputRef.current?.focus();
    },
    /** For digits that were typed before the focus had moved. */
    keepText: () => {
      movedAt.current = 0;
    },
    inputProps: {
      inputRef,
      isRetyped: hasJustMoved,
      // Whoever presses the Tab key out of habit would skip the field, and type into nothing.
      onKeyPress: (event: TextInputKeyPressEvent) => {
        if (event.nativeEvent.key === 'Tab' && hasJustMoved()) {
          event.preventDefault();
          movedAt.current = 0;
        }
      },
    },
  };
};
