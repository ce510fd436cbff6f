import { useEffect } from 'react';
import type {
  MandatoryFieldConfig,
  SelectOption,
} from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';
import { findOption } from './useSelectScene';

/** A choice in the surrounding form. One that is no longer offered gives way to the first option. */
export const useSelectField = <Value>(
  id: string,
  options: readonly SelectOption<Value>[],
  { validationRules }: MandatoryFieldConfig,
) => {
  const field = useRuledField<Value>(id, validationRules);
  const { value, change } = field;
  const [firstOption] = options;
  const isOutdated = Boolean(value) && firstOption && !findOption(options, value);
  useEffect(() => {
    if (isOutdated) {
      change(firstOption.value);
    }
  });
  return field;
};
