/*
 * Makes the three kinds of receivers. They share the drawing of ids and of marks such as name and
 * timestamps, and differ in the payment details between them. Names come from a generator of this
 * module, everything else from the one that the stub is given. Overrides are laid on last and
 * replace a whole block of payment details, not single fields in it.
 */
import { GiroTypeDK } from '~/api/types/enums';
import { CostType } from '~/api/types/foreignTransfers';
import type {
  ForeignTransferReceiver,
  GiroReceiver,
  TransferReceiver,
} from '~/api/types/receivers';
import { createFakerInstance, type FakeData } from '~/mocks/stubs/kit/FakeData';
import { END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * Goes on through all calls, so names vary even between records whose other values are the same.
 */
const nameFake = createFakerInstance();

const randomName = () => {
  const names = [nameFake.firstName(), nameFake.lastName(), nameFake.lastName()];
  // Always draws three names and then keeps one to three of them: with 2, a first name and one
  // last name.
  return names.slice(0, nameFake.whole(1, 3)).join(' ');
};

const drawIds = (fake: FakeData) => ({
  id: fake.whole(0, 5_000_000),
  ldbid: fake.whole(0, 5_000_000),
  agreementCombinedKey: fake.uuid(),
});

/**
 * About half of the receivers have an empty name, so screens must cope with that. The two
 * timestamps are drawn apart, and usage may come before modification.
 */
const drawMarks = (fake: FakeData) => ({
  name: fake.coin() ? randomName() : '',
  isManual: fake.coin(),
  isOwnedByUser: fake.coin(),
  modificationTimestamp: fake.past(3, END_OF_2017).toISOString(),
  usageTimestamp: fake.past(3, END_OF_2017).toISOString(),
});

export const transferReceiverStub = stub<TransferReceiver>((fake, overrides) => {
  // The lower bound rules out a leading zero, so the text always has ten digits.
  const number = String(fake.whole(1_000_000_000, 9_999_999_999));
  const clearingNumber = String(fake.whole(1000, 9999));
  return {
    ...drawIds(fake),
    moneyTransfer: {
      creditAccount: { number, clearingNumber },
      transactionNoteReceiver: fake.coin() ? fake.sentence(3) : '',
      transactionNoteSender: fake.words(3),
    },
    ...drawMarks(fake),
    ...overrides,
  };
});

export const giroReceiverDenmarkStub = stub<GiroReceiver>((fake, overrides) => {
  const giroNumber = String(fake.whole(1_000_000_000, 9_999_999_999));
  const giroType = fake.pick([
    GiroTypeDK.type01,
    GiroTypeDK.type04,
    GiroTypeDK.type15,
    GiroTypeDK.type71,
    GiroTypeDK.type73,
    GiroTypeDK.type75,
  ]);
  // Decides which of two fields is filled, never both: type71 gets 16 digits in `ocr` and an empty
  // `advisText`, type73 an empty `ocr` and three words.
  const hasReference = giroType !== GiroTypeDK.type01 && giroType !== GiroTypeDK.type73;
  return {
    ...drawIds(fake),
    giroPayment: {
      giroData: {
        giroNumber,
        giroType,
        ocr: hasReference ? fake.digits(16) : '',
        advisText: hasReference ? '' : fake.words(3),
      },
      transactionNoteSender: fake.words(3),
    },
    ...drawMarks(fake),
    ...overrides,
  };
});

export const foreignTransferReceiverStub = stub<ForeignTransferReceiver>((fake, overrides) => {
  // Tosses a coin for an optional field. On a miss the key is absent altogether, not present with
  // undefined, and `draw` is not called.
  const maybe = <Value>(name: string, draw: () => Value) => (fake.coin() ? { [name]: draw() } : {});
  return {
    ...drawIds(fake),
    foreignTransfer: {
      accountNumber: fake.digits(10),
      address: [fake.word(1), fake.word(3), fake.word(2)],
      bankName: fake.companyName(),
      bicSwift: fake.bic(),
      recipientName: fake.fullName(),
      ...maybe('bankAddress', () => [fake.streetAddress(true)]),
      ...maybe('bankCode', () => fake.uuid()),
      ...maybe('costType', () =>
        fake.pick([CostType.RECEIVERPAYS, CostType.SENDERPAYS, CostType.SHARED]),
      ),
      ...maybe('countryCode', () => fake.countryCode()),
      ...maybe('messageToPayee', () => fake.paragraph(1)),
      ...maybe('ownText', () => fake.words(7)),
    },
    ...drawMarks(fake),
    ...overrides,
  };
});
