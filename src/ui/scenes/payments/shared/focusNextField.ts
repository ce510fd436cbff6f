import type { InputRef } from '~/ui/components/form/text-input/TextInputView';
import { platformSelect } from '~/ui/components/layout/platformSelect';

const isPhone = platformSelect({ ios: true, android: true, web: false });

/** After a field's last digit. In browsers customers press Tab themselves, and would skip the next one. */
export const focusNextField = ({ current }: InputRef) => {
  if (isPhone) {
    current?.focus();
  }
};
