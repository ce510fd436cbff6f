import type { TinkProviderField } from '~/api/types/tink';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import type { TextFieldEntry } from '~/ui/components/form/fields/TextInputScenePayload';
import { maskValue } from './loginFields';

/** How the customer types into a field of another bank's login. */
export const getTextFieldEntry = (
  id: string,
  { masked, numeric }: TinkProviderField,
  mandatoryFieldConfig: MandatoryFieldConfig,
): TextFieldEntry => ({
  id,
  mandatoryFieldConfig,
  placeholder: mandatoryFieldConfig.placeholder,
  autoCapitalize: 'none',
  autoCorrect: false,
  secureTextEntry: masked,
  keyboardType: numeric ? 'numeric' : 'default',
  ...(masked && { formatValue: maskValue }),
});
