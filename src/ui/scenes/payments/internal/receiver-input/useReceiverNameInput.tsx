import { useState } from 'react';
import { useForm } from 'react-final-form';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { getSwitchStandardColorConfigation } from '~/ui/components/buttons/switchColors';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useAccountNumberMandatoryFields } from '../../shared/useAccountNumberMandatoryFields';
import { SavePaymentReceiverSwitch } from './SavePaymentReceiverSwitch';

/**
 * A switch for the surrounding form, and the name that it asks for: a receiver who has one is saved.
 * Both have their own place in the form.
 */
export const useReceiverNameInput = (
  colorPair: ColorPair = colorScheme.commonColors.payment,
  fieldId = 'name',
  autoFocus = false,
) => {
  const form = useForm<Record<string, string | undefined>>('useReceiverNameInput');
  const fields = useAccountNumberMandatoryFields();
  const [isSaved, setIsSaved] = useState(() => Boolean(form.getState().values[fieldId]));
  return {
    nameField: isSaved && (
      <FieldTextInput
        id={fieldId}
        mandatoryFieldConfig={getMandatoryField(fields, 'name')}
        colorPairBrandVariation={colorPair}
        showClearButton
        autoFocus={autoFocus}
      />
    ),
    saveSwitch: (
      <SavePaymentReceiverSwitch
        value={isSaved}
        onPress={(value) => {
          setIsSaved(value);
          form.change(fieldId, undefined);
        }}
        textColor={colorPair.fg.color}
        colorConfig={getSwitchStandardColorConfigation(colorScheme.commonColors.payment)}
      />
    ),
  };
};
