import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import type { NumericKeyboardColorConfig } from './useNumericKeyboard';

/** The numeric keyboard in the colours of the form that opens it. */
export const getStandardNumericKeyboardColorConfig = ({
  fg,
  bg,
}: ColorPairBrandVariation): Required<NumericKeyboardColorConfig> => ({
  color: fg.color,
  backgroundColor: bg.color,
  submitButtonColor: fg.color,
  clearButtonColor: fg.color,
  clearButtonBackgroundColor: bg.variation2,
  deleteButtonColor: bg.variation3,
  deleteButtonBackgroundColor: fg.color,
});
