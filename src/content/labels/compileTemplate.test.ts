import { compileTemplate, safelyCompileTemplate } from './compileTemplate';

test.each([
  ['{{count}} Afvist', { count: '2' }, '2 Afvist'],
  ['{{count}} Afvist', { count: '' }, '{{count}} Afvist'],
  ['{{count}} {{toString}}', {}, '{{count}} {{toString}}'],
  ['{{{count}}} of {{count}}', { count: '2' }, '{count} of 2'],
  ['{{a b}} {{a.b}} {{a-b}} {a}', { a: '1' }, '{{a b}} {{a.b}} {{a-b}} {a}'],
  ['{{a}}{{b}}', { a: '{{b}}', b: '$&' }, '{{b}}$&'],
  ['No placeholder', undefined as never, 'No placeholder'],
])('%s with %j', (template, values: Record<string, string>, expected) => {
  expect(compileTemplate(template, values)).toBe(expected);
});

test.each([
  [undefined, { count: '2' }],
  ['{{count}}', undefined as never],
])('what cannot be filled becomes the empty text', (template, values: Record<string, string>) => {
  expect(safelyCompileTemplate(template, values)).toBe('');
});
