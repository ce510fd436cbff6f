import type {
  TextFieldValues,
  TextInputScenePayload,
} from '~/ui/components/form/fields/TextInputScenePayload';

export const transformFieldsToInitialValues = (
  fields: readonly Pick<TextInputScenePayload['fields'][number], 'id' | 'value'>[],
): TextFieldValues => Object.fromEntries(fields.map(({ id, value }) => [id, value]));
