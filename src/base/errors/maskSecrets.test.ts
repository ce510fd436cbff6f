import { maskSecretsInText } from './maskSecrets';

test.each([
  ['Authorization: Bearer abc.def', 'Authorization: Bearer ***'],
  ['refused -eyJhbGciOi.J9.sig, try again', 'refused -***, try again'],
  ['GET https://bank.example/a?to=1234&q=x#top', 'GET https://bank.example/a?to=***&q=***#top'],
  ['pin=1234;ssn=5678, amount=9', 'pin=***;ssn=***, amount=9'],
  ['{"pin":"12\\"34","ssn" : 5678,"amount":9}', '{"pin":***,"ssn" : ***,"amount":9}'],
])('%s', (text, masked) => {
  expect(maskSecretsInText(text)).toBe(masked);
});

test.each(['a-', '?', '-eyJ', 'bearer ', 'a":"', '"\\'])(
  'an answer that repeats %j does not freeze the app',
  (part) => {
    const start = performance.now();
    maskSecretsInText(part.repeat(300_000 / part.length));
    // Patterns that begin anew at each character take more than ten seconds.
    expect(performance.now() - start).toBeLessThan(2000);
  },
);
