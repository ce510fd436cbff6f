import type {
  ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { composeValidators } from './composeValidators';
import { getFieldErrorMessage } from './getFieldErrorMessage';
import { isFieldRequired } from './getValidationRuleValue';

const rule = (
  type: string,
  value: unknown,
  priority = 1,
  validationErrorLabel = type,
): ValidationRule => ({
  type: type as ValidationRuleType,
  value,
  priority,
  validationErrorLabel,
});

const address = { street: 'Main street' };

test.each([
  ['required', true, { passes: ['a', 0, ['a'], address], fails: ['', [], null, undefined, false] }],
  ['regex', '^[0-9]*$', { passes: ['', '12'], fails: ['1a', 12] }],
  ['regex', '(', { passes: ['any text'], fails: [12] }],
  ['maxLength', 2, { passes: ['', 'ab', ['a']], fails: ['abc', 1, null] }],
  ['minLength', 2, { passes: [undefined, 'ab'], fails: ['', 'a', 12] }],
  ['fixedLength', 2, { passes: ['ab'], fails: ['a', 'abc'] }],
  ['max', 100, { passes: [99.5, ' 99.5 kr', 100], fails: ['150 kr', 'kr', true, null] }],
  ['min', 0.01, { passes: ['0.01', 1], fails: ['0', 0, ''] }],
  ['containsAny', ['a', 'b'], { passes: ['b', ['x', 'a'], { format: 'a' }], fails: ['c', ['c']] }],
  ['exceptAny', ['a', 'b'], { passes: ['c'], fails: ['a', ['b', 'c']] }],
  ['containsAll', ['a', 'b'], { passes: [['b', 'a', 'c']], fails: [['a'], 'a'] }],
  ['containsAll', [], { passes: ['a', []], fails: [] }],
  ['exceptAll', [], { passes: [undefined], fails: ['a'] }],
  ['fileSize', 10, { passes: [{ fileObj: { size: 10 } }, {}], fails: [{ fileObj: { size: 11 } }] }],
  ['equalsField', 'home.street', { passes: ['Main street'], fails: ['Side street', undefined] }],
  ['customFunction', (value: unknown) => value === 1, { passes: [1], fails: [2] }],
  ['unheardOf', 1, { passes: ['a', ''], fails: [] }],
])('rule %s with %j', (type, value, { passes, fails }) => {
  const validate = composeValidators([rule(type, value)]);
  const getError = (entry: unknown) => validate(entry, { home: address });

  expect(passes.map(getError)).toEqual(passes.map(() => undefined));
  expect(fails.map(getError)).toEqual(fails.map(() => type));
});

test('the rule of the lowest priority speaks first; one without a text or priority gives way', () => {
  const rules = Object.freeze([
    { ...rule('regex', '^x', 0), priority: undefined as unknown as number },
    rule('minLength', 3, 3),
    rule('maxLength', 5, 2),
    rule('required', true, 1, ''),
    rule('regex', '^[0-9]*$', 1, 'digits'),
  ]);
  const validate = composeValidators(rules);

  expect(['', 'a', '12', '123456', '1234'].map((value) => validate(value))).toEqual([
    'minLength',
    'digits',
    'minLength',
    'maxLength',
    'regex',
  ]);
  expect(isFieldRequired(rules)).toBe(true);
});

test.each([
  [{ error: 'invalid' }, undefined],
  [{ error: 'invalid', touched: true, submitError: 'refused' }, 'invalid'],
  [{ error: 'invalid', submitError: 'refused' }, 'refused'],
  [{ submitError: 'refused', touched: true, modifiedSinceLastSubmit: true }, undefined],
])('a field in state %j shows %s', (state, message) => {
  expect(getFieldErrorMessage(state)).toBe(message);
});
