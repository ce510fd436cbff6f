import type { ForeignTransfer } from '~/api/types/foreignTransfers';
import { PaymentAction } from '~/api/types/payments';
import { foreignTransferResponse } from './foreignTransferResponse';

const complete: ForeignTransfer = {
  amount: 100,
  messageToPayee: 'Rent',
  recipient: { name: 'Ann', address: ['Street 1'], countryCode: 'GB', bank: { name: 'Old Bank' } },
};

const validate = (foreignTransfer: ForeignTransfer) =>
  foreignTransferResponse({ action: PaymentAction.VALIDATE, foreignTransfer });

test.each<[string, ForeignTransfer, string[]]>([
  ['a complete transfer', complete, []],
  [
    'an empty one',
    { recipient: {} },
    ['amount', 'recipient.name', 'recipient.address', 'recipient.countryCode', 'messageToPayee'],
  ],
  [
    'an empty address',
    { ...complete, recipient: { ...complete.recipient, address: [] } },
    ['recipient.address'],
  ],
])('%s misses the right fields', (_, transfer, fields) => {
  expect(validate(transfer)).toMatchObject({ errors: fields.map((field) => ({ field })) });
});

test('each validation finds a bank for the recipient', () => {
  const banks = [validate(complete), validate(complete)].map(
    (reply) => 'foreignTransfer' in reply && reply.foreignTransfer.recipient?.bank,
  );
  expect(banks[0]).toMatchObject({ countryCode: 'DK', address: [] });
  expect(banks[1]).not.toEqual(banks[0]);
});

test('anything but a validation is to be signed', () => {
  expect(
    foreignTransferResponse({ action: PaymentAction.POST, foreignTransfer: complete }),
  ).toMatchObject({ outboxCombinedKey: '0', bundleOperationsToApprove: [{}] });
});
