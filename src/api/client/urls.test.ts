import {
  encodePathValue,
  encodeQueryValue,
  getVariableFromEndpoint,
  replaceVariablesInUrl,
  templatePathToRegex,
  toQueryString,
} from './urls';

describe('replaceVariablesInUrl', () => {
  it.each([
    ['/a/[ACCOUNT_COMBINED_KEY]', { ACCOUNT_COMBINED_KEY: 'k' }, '/a/k'],
    ['/a/[MERCHANT_ID].png', { merchant_id: '7' }, '/a/7.png'],
    ['/a/[TRANSACTIONCOMBINEDKEY]', { transactionCombinedKey: '$&' }, '/a/$&'],
    ['/providers/[MARKET]', { market: '' }, '/providers/'],
    ['/a/[ID]?x=[X]', { id: 1 }, '/a/1?x=[X]'],
  ])('fills %s from %j', (template, variables, url) => {
    expect(replaceVariablesInUrl(template, variables)).toBe(url);
  });
});

describe('values from outside', () => {
  it.each([
    ['a/admin?x#y', 'a%2Fadmin%3Fx%23y', 'a%2Fadmin%3Fx%23y'],
    ['a b&c=d+e\\f\n', 'a%20b&c=d+e%5Cf%0A', 'a%20b%26c%3Dd%2Be%5Cf%0A'],
    ['a%2Fb 50%', 'a%2Fb%2050%25', 'a%2Fb%2050%25'],
  ])('%j cannot leave their place', (value, path, query) => {
    expect(encodePathValue(value)).toBe(path);
    expect(encodeQueryValue(value)).toBe(query);
  });

  it.each(['.', '..', '%2e%2E', '.%2e', '../admin', '..%2fadmin', 'a%2f%2e%2e%5cb'])(
    '%s is no path segment',
    (value) => {
      expect(() => encodePathValue(value)).toThrow();
    },
  );
});

describe('path templates', () => {
  const template = '/api/[KEY]/list?from=[FROM]';

  it.each([
    ['/api/k/list?from=1', true],
    ['/api/k/listXfrom=1', false],
    ['/api/k/l/list?from=1', false],
    ['/api//list?from=1', false],
    ['/v1/api/k/list?from=1', false],
    ['/api/k/list?from=1/2', false],
  ])('match %s: %s', (url, matches) => {
    expect(templatePathToRegex(template).test(url)).toBe(matches);
  });

  it.each([
    ['/a/[ID]/b/[KEY]', '[KEY]', 'https://host/a/1/b/2?x=3', '2'],
    ['/a/[ID]/b', '[ID]', '/a/x%2Fy/b', 'x/y'],
    ['/a/[ID]', '[ID]', '/a/', ''],
    ['/a/[ID]', '[ID]', '/b/1', ''],
  ])('of %s give back %s', (path, placeholder, url, value) => {
    expect(getVariableFromEndpoint(path, placeholder, url)).toBe(value);
  });
});

it('toQueryString keeps the order and encodes names and values', () => {
  expect(toQueryString({ flowType: 'TIN', 'a b': 'https://x?y=1' })).toBe(
    'flowType=TIN&a%20b=https%3A%2F%2Fx%3Fy%3D1',
  );
});
