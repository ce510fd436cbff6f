import { isTouchScreen } from '~/platform/touchScreen/isTouchScreen';
import type { InputRef } from '~/ui/components/form/text-input/TextInputView';

/** After a field's last digit. Whoever has a Tab key presses it as well, and would skip the next one. */
export const focusNextField = ({ current }: InputRef) => {
  if (isTouchScreen()) {
    current?.focus();
  }
};
