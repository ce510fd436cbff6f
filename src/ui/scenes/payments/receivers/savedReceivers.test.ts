import { Country } from '~/api/types/Country';
import { GiroTypeDK } from '~/api/types/enums';
import { Locale } from '~/api/types/Locale';
import { type Receiver, ReceiverType } from '~/api/types/receivers';
import { i18n } from '~/content/formatting/i18n';
import {
  foreignTransferReceiverStub,
  giroReceiverDenmarkStub,
  transferReceiverStub,
} from '~/mocks/stubs/receivers/receiverStubs';
import { listReceivers } from './listedReceivers';
import { parseReceiverOptions } from './receiverTexts';

const saved = { isManual: true };
const transfer = transferReceiverStub({
  ...saved,
  name: 'anna Berg Holm',
  moneyTransfer: { creditAccount: { number: '12345678901', clearingNumber: '6690' } },
});
const giroData = { giroNumber: '87654321', giroType: GiroTypeDK.type71 };
const giro = giroReceiverDenmarkStub({ ...saved, name: 'Bo', giroPayment: { giroData } });
const foreign = foreignTransferReceiverStub({ ...saved, name: '' });

test.each([
  [ReceiverType.MONEY_TRANSFER, [transfer]],
  [ReceiverType.GIRO_PAYMENT, [giro]],
  [ReceiverType.FOREIGN_TRANSFER, [foreign]],
  [ReceiverType.ALL, [transfer, giro, foreign]],
])('a list of %s has whom the customer saved, by name', (receiverType, expected) => {
  const unsaved = { isManual: false };
  const known: Receiver[] = [
    foreign,
    giro,
    transfer,
    transferReceiverStub(unsaved),
    giroReceiverDenmarkStub(unsaved),
    foreignTransferReceiverStub(unsaved),
  ];
  expect(listReceivers(known, receiverType)).toEqual(expected);
});

test.each<[string, Country, Receiver, string | undefined, string, string]>([
  ['transfer', Country.NO, transfer, ' ', 'AH', '1234.56.78901'],
  ['slip without a reference', Country.DK, giro, ' ', 'B', '+71 <   + 87654321'],
  ['slip', Country.FO, giro, '42', 'B', '+71 < 000000000000042 + 87654321'],
  ['giro', Country.SE, giro, '42', 'B', '87654321'],
  ['foreign', Country.DK, foreign, ' ', '', foreign.foreignTransfer.accountNumber],
])('a %s receiver in %s', (_, country, receiver, ocr, initials, numberLabel) => {
  const texts = parseReceiverOptions(receiver, i18n(country, Locale.DA_DK), ocr);
  expect(texts).toEqual({ initials, nameLabel: receiver.name, numberLabel });
});
