import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { getPayload } from './getPayload';

const account = accountStub();
const { accountNumber, clearingNumber, accountCombinedKey } = account;
const toAccount = { accountTo: accountCombinedKey };
const receiver = { accountTo: accountCombinedKey, accountNumber, clearingNumber };

// As the page writes it: fields without a value are left out.
const describePayload = (...given: Parameters<typeof getPayload>) =>
  JSON.parse(JSON.stringify(getPayload(...given)));

test.each([
  ['Domestic', { ...toAccount, requestInitialPanelIndex: '0' }, receiver, 0],
  ['Domestic', { accountTo: '' }, {}, undefined],
  ['PaymentSlip', { ...toAccount, requestInitialPanelIndex: '2x' }, receiver, 2],
  ['PaymentSlip', { requestInitialPanelIndex: 'x' }, {}, null],
  ['Foreign', { ...toAccount, requestInitialPanelIndex: '2' }, receiver, undefined],
  ['Undetermined', { accountTo: '' }, { accountTo: '' }, undefined],
] as const)('a payment of the type %s with %j goes to %j', (type, values, expected, panelIndex) => {
  const payload = describePayload(values, type, [
    accountStub({ accountCombinedKey: 'x' }),
    account,
  ]);
  const { requestInitialPanelIndex: _typed, ...given } = payload.values;
  expect(given).toEqual(expected);
  expect(payload.requestInitialPanelIndex).toBe(panelIndex);
});
