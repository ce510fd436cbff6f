import { assertExists } from '~/base/assertExists';
import type { MandatoryFieldConfig } from './MandatoryFieldConfig';

/** Label and rules that the bank gives a field. Its content can lack one: the error tells which. */
export const getMandatoryField = (
  fields: Readonly<Record<string, MandatoryFieldConfig | undefined>>,
  id: string,
) => assertExists(fields[id], `The bank's content has no field "${id}"`);
