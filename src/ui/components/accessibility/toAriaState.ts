import type { AccessibilityState } from 'react-native';
import { platformSelect } from '~/ui/components/layout/platformSelect';

/** Browsers know an element's state by these names only; phones know them too. */
export const toAriaState = ({
  busy,
  checked,
  disabled,
  expanded,
  selected,
}: AccessibilityState = {}) => ({
  'aria-busy': busy,
  'aria-checked': checked,
  'aria-disabled': disabled,
  'aria-expanded': expanded,
  // What browsers say of a button that is one of several to choose from.
  [platformSelect({ ios: 'aria-selected', android: 'aria-selected', web: 'aria-pressed' })]:
    selected,
});
