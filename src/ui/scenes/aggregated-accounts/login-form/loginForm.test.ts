import type { TinkProviderField } from '~/api/types/tink';
import { convertToTarnField } from './convertToTarnField';
import { toFormValues, toLoginValues } from './loginFields';

const createField = (fields: Partial<TinkProviderField>): TinkProviderField => ({
  name: 'code',
  description: 'Code',
  sensitive: false,
  masked: false,
  numeric: false,
  ...fields,
});

const summarize = (fields: Partial<TinkProviderField>) => {
  const { type, validationRules } = convertToTarnField(createField(fields), 'Missing');
  return [type, ...validationRules.map((rule) => `${rule.type} ${rule.priority}`)];
};

test.each<[Partial<TinkProviderField>, string[]]>([
  [{}, ['text', 'required 1']],
  [{ sensitive: true }, ['password', 'required 1']],
  [{ maxLength: 6, pattern: '([0-9]{6})' }, ['text', 'required 1', 'maxLength 1', 'regex 2']],
  [{ maxLength: 6, selectOptions: [{ text: 'App', value: 'a' }] }, ['select', 'required 1']],
  [{ selectOptions: [] }, ['text', 'required 1']],
])('the field %j has the rules %j', (fields, expected) => {
  expect(summarize(fields)).toEqual(expected);
});

test('a value is sent under the name that the other bank gave its field', () => {
  const fields = [
    createField({ name: 'login.user[0]', value: 'karen' }),
    createField({ name: 'code' }),
    createField({ name: 'unused' }),
  ];
  const values = { ...toFormValues(fields), field1: '1234' };
  expect(toLoginValues(fields, values)).toEqual({ 'login.user[0]': 'karen', code: '1234' });
});
