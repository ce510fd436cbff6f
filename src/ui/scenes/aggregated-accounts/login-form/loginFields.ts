import type { TinkProviderField } from '~/api/types/tink';
import type { LoginValues } from '../internal/useCreateOrReauthenticateCredential';

/** By the fields' places: their names may hold dots, which a form takes for a path into its values. */
export type LoginFormValues = Record<string, string | undefined>;

export const getFieldId = (index: number) => `field${index}`;

export const toFormValues = (fields: readonly TinkProviderField[]): LoginFormValues =>
  Object.fromEntries(
    fields.flatMap(({ value }, index) => (value ? [[getFieldId(index), value]] : [])),
  );

/** What the other bank gets: every value under the name of its field. */
export const toLoginValues = (
  fields: readonly TinkProviderField[],
  values: LoginFormValues,
): LoginValues =>
  Object.fromEntries(
    fields.flatMap(({ name }, index) => {
      const value = values[getFieldId(index)];
      return value === undefined ? [] : [[name, value]];
    }),
  );

/** Nobody can read over the customer's shoulder what a masked field holds. */
export const maskValue = (value: string | undefined) => value && '*'.repeat(value.length);
