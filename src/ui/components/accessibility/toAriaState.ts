import type { AccessibilityState } from 'react-native';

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
  'aria-selected': selected,
  // What they say of a button that is one of several to choose from.
  'aria-pressed': selected,
});
