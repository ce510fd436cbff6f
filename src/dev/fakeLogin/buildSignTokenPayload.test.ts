import { buildSignTokenPayload } from './buildSignTokenPayload';
import { exampleCustomers } from './exampleCustomers';

test('the claims are those of the customer, or of the first one', () => {
  const customer = { sub: '920100000000042', orgId: '9201', country: 'SE', ssn: '' };
  const claims = buildSignTokenPayload(customer);

  expect(claims).toMatchObject({ sub: customer.sub, subt: 'private', amr: 'NemIdBank', acr: 4 });
  expect(claims.exp - claims.iat).toBe(7 * 24 * 60 * 60);
  expect(Object.entries(claims).find(([name]) => name.endsWith(':ssn'))?.[1]).toHaveLength(10);
  expect(buildSignTokenPayload().sub).toBe(exampleCustomers[0]?.sub);
  expect(exampleCustomers.find(({ country }) => country === 'SE')?.label).toBe(
    'Small private customer - SE',
  );
});
