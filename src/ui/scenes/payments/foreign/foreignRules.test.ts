import { getIn } from 'final-form';
import type { DateString } from '~/api/types/dates';
import type {
  ForeignTransfer,
  ValidateForeignTransferResponse,
} from '~/api/types/foreignTransfers';
import { ForeignFormDescriptionKeys, getSectionErrors } from './foreignFormSections';
import { formatBankCode, getReceiverAccountInputFormValues } from './foreignReceiver';
import { createForeignTransferPayload } from './foreignTransferRequests';

const { RECIPIENT, RECIPIENT_INFO, BANK_INFO, RECIPIENT_BANK } = ForeignFormDescriptionKeys;

test.each<[string, ForeignFormDescriptionKeys, string | undefined]>([
  ['recipient.address', RECIPIENT, 'recipient_address[0]'],
  ['recipient.address[1]', RECIPIENT, 'recipient_address[1]'],
  ['recipient.bank.address', RECIPIENT, undefined],
  ['recipient.bank.address', RECIPIENT_BANK, 'recipient_bank_address[0]'],
  ['recipient.bank.address', BANK_INFO, 'recipient_bank_address[0]'],
  ['recipient.countryCode', RECIPIENT_INFO, 'recipient_countryCode'],
  ['clearingCode', RECIPIENT_INFO, undefined],
  ['paymentCodeMessage', BANK_INFO, undefined],
])('an error of %s is shown in %s at %s', (field, section, place) => {
  const show = (code: string) =>
    getSectionErrors([{ field, code }], section, [{ key: 'Missing', label: 'Fill it in' }]);
  expect(show('Missing') && getIn(show('Missing') ?? {}, place ?? '')).toBe(place && 'Fill it in');
  expect(show('Odd') && getIn(show('Odd') ?? {}, place ?? '')).toBe(place && 'Odd');
});

test('a refusal without a word of what is wrong stops the customer all the same', () => {
  expect(getSectionErrors(undefined, RECIPIENT)).toEqual({});
});

const answer = (isIban: boolean, bicSwift?: string | null, codeConstantPart?: string) =>
  ({
    foreignTransfer: { recipient: { bank: { bicSwift } } },
    rules: { isIban, bankCode: { isEnabled: true, codeConstantPart } },
  }) as ValidateForeignTransferResponse;

test.each([
  [
    'an IBAN of a known bank',
    answer(true, 'OLDBGB22'),
    false,
    { recipient_bank_bicSwift: undefined },
  ],
  ['an IBAN of an unknown bank', answer(true, null), true, undefined],
  ['a number with a BIC', answer(false, 'OLDBGB22'), false, { recipient_bank_bicSwift: 'TYPED' }],
  ['a number without one', answer(false), false, undefined],
  ['a number whose bank has none', answer(false, null), true, { recipient_bank_bicSwift: 'TYPED' }],
])('%s gives the right receiver', (_, response, isWithoutBic, expected) => {
  const typed = { recipient_bank_bicSwift: 'TYPED' };
  expect(getReceiverAccountInputFormValues(response, typed, isWithoutBic)).toEqual(expected);
});

test.each([
  ['123', answer(false, null, 'FW'), 'FW123'],
  ['123', answer(false), '123'],
  ['', answer(false, null, 'FW'), undefined],
  ['123', undefined, undefined],
])('the bank code %j is sent as the bank wants it', (code, response, expected) => {
  expect(formatBankCode(code, response)).toBe(expected);
});

test('a transfer is sent without gaps in its addresses, and says that there is no BIC', () => {
  const sent = createForeignTransferPayload({
    receiverName: ' ',
    // As the bank writes it.
    transferDate: '2030-06-03T00:00:00Z' as DateString,
    recipient_address: ['Street 1', '', undefined, ' '],
    recipient_bank_address: [undefined],
  });
  expect(sent).toMatchObject<ForeignTransfer>({
    updateReceiver: false,
    transferDate: '2030-06-03',
    recipient: { address: ['Street 1', ' '], bank: { address: [], bicSwift: null } },
  });
  expect(createForeignTransferPayload({}).recipient?.address).toBeUndefined();
});
