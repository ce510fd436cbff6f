/*
 * Builds the customer's saved receivers from contacts, creditors and friends in a neighbouring
 * country, and looks them up by giro number or account number. The lookups and saveReceiver all go
 * through getReceivers, so a saved change is found later only as long as keep hands back the same
 * list. Each receiver starts with one way to be paid, and that decides which lookup can find it.
 */
import { GiroSystemTypeSE, GiroTypeDK } from '~/api/types/enums';
import { CostType } from '~/api/types/foreignTransfers';
import type { GiroData } from '~/api/types/giro';
import type { Receiver } from '~/api/types/receivers';
import { BANK_NAME } from '~/mocks/stubs/kit/sampleValues';
import { bankgiroCreditors } from './bankgiroCreditors';
import { createAccountNumber, toIban } from './bankNumbers';
import type { DemoContact } from './DemoCustomer';
import { type DemoCountry, getDemoCountry } from './demoCountry';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import { danishCustomer } from './people/danishCustomer';
import { swedishCustomer } from './people/swedishCustomer';

/**
 * One of the three is set when the list is built, so the lookups have to allow for a part that is
 * absent.
 */
type Part = Pick<Receiver, 'moneyTransfer' | 'giroPayment' | 'foreignTransfer'>;

const slips: readonly GiroData[] = [
  { giroType: GiroTypeDK.type71, giroNumber: '87104226', ocr: '000000040718263' },
  { giroType: GiroTypeDK.type04, giroNumber: '6104327', ocr: '0000000071526340' },
  { giroType: GiroTypeDK.type73, giroNumber: '83220917', advisText: 'Kunde 40718' },
  { giroType: GiroTypeDK.type01, giroNumber: '5092814', advisText: 'Medlem 2207' },
  { giroType: GiroTypeDK.type75, giroNumber: '81530664', ocr: '0000000033019284' },
];

const giros: readonly GiroData[] = [
  {
    giroType: GiroSystemTypeSE.BANKGIRO,
    giroNumber: bankgiroCreditors.electricity.bgNumber,
    ocr: '407182634',
  },
  {
    giroType: GiroSystemTypeSE.BANKGIRO,
    giroNumber: bankgiroCreditors.phone.bgNumber,
    ocr: '7152634',
  },
  { giroType: GiroSystemTypeSE.PLUSGIRO, giroNumber: '4072185', advisText: 'Kund 40718' },
  { giroType: GiroSystemTypeSE.PLUSGIRO, giroNumber: '190264', advisText: 'Medlem 2207' },
  {
    giroType: GiroSystemTypeSE.BANKGIRO,
    giroNumber: bankgiroCreditors.union.bgNumber,
    advisText: 'Medlem 3301',
  },
];

/** The first Norwegian creditors insist on one. */
const kids: readonly string[] = ['4071826343', '7152634015', '3301928473'];

/** What the creditor with this place in the list writes on its bills. */
const getGiroData = (country: DemoCountry, index: number): GiroData => {
  // A Norwegian number is computed from the creditor's place: index 2 gives 204117 + 2018 =
  // 206135. From index 3 on there is no kid left, and a text with a customer number takes its
  // place.
  switch (country) {
    case 'NO':
      return {
        giroNumber: createAccountNumber(country, '9710', 204_117 + 1009 * index),
        ...(kids[index] ? { kid: kids[index] } : { advisText: `Kunde ${40_718 + index}` }),
      };
    case 'SE':
      // The remainder wraps round the five entries, so index 5 takes the first giro again.
      return giros[index % giros.length]!;
    default:
      return slips[index % slips.length]!;
  }
};

const toTransferPart = ({ accountNumber: number, clearingNumber }: DemoContact): Part => ({
  moneyTransfer: { creditAccount: { number, clearingNumber } },
});

/**
 * The country is the contact's and not the customer's. It goes into the IBAN, the BIC and the
 * country code, which have to agree.
 */
const toForeignPart = (
  country: DemoCountry,
  { name, addressLines, clearingNumber, accountNumber }: DemoContact,
): Part => ({
  foreignTransfer: {
    accountNumber: toIban(country, clearingNumber, accountNumber),
    address: addressLines,
    bankName: BANK_NAME,
    bicSwift: `TARN${country}22`,
    recipientName: name,
    countryCode: country,
    costType: CostType.SHARED,
  },
});

/**
 * The id doubles as ldbid, so whoever picks it has to make sure that it is free.
 */
const createReceiver = (id: number, name: string, part: Part): Receiver => ({
  id,
  ldbid: id,
  agreementCombinedKey: '',
  name,
  isManual: true,
  isOwnedByUser: true,
  modificationTimestamp: '2026-01-15T09:00:00Z',
  usageTimestamp: '2026-01-15T09:00:00Z',
  ...part,
});

const createReceivers = (): Receiver[] => {
  const country = getDemoCountry();
  const { contacts, creditors } = getDemoCustomer();
  // A Swedish customer has Danish friends abroad and everyone else has Swedish ones, so the
  // neighbour is never the customer's own country.
  const neighbour = country === 'SE' ? 'DK' : 'SE';
  const friendsAbroad = (neighbour === 'DK' ? danishCustomer : swedishCustomer).contacts.friends;
  // The order here sets the ids, which start at 1. The index of a creditor counts among the
  // creditors alone, because it picks the giro data: one more contact in front shifts the ids
  // behind it but leaves the bills as they are.
  const parts: [name: string, part: Part][] = [
    ...[contacts.landlord, ...contacts.friends, ...contacts.clients].map(
      (contact): [string, Part] => [contact.name, toTransferPart(contact)],
    ),
    ...Object.values(creditors).map((name, index): [string, Part] => [
      name,
      { giroPayment: { giroData: getGiroData(country, index) } },
    ]),
    ...friendsAbroad.map((contact): [string, Part] => [
      contact.name,
      toForeignPart(neighbour, contact),
    ]),
  ];
  return parts.map(([name, part], index) => createReceiver(index + 1, name, part));
};

/** Whom the customer has saved. */
export const getReceivers = keep(createReceivers);

/** The bank knows the numbers that stand on the customer's bills. */
export const findCreditor = (giroNumber: string) =>
  getReceivers().find(({ giroPayment }) => giroPayment?.giroData.giroNumber === giroNumber);

export const findCreditorName = (giroNumber: string) => findCreditor(giroNumber)?.name;

/** Of a receiver's account that the customer has saved. */
export const findReceiverName = (accountNumber: string) =>
  getReceivers().find(({ moneyTransfer }) => moneyTransfer?.creditAccount.number === accountNumber)
    ?.name;

/** Whoever the customer doesn't know yet is a company that wants to be paid. */
export const findPayeeName = (accountNumber: string) =>
  findCreditorName(accountNumber) ?? findReceiverName(accountNumber) ?? 'Kystringen Bompenger';

/** As the back end does with the receiver of a payment that asks for it. */
export const saveReceiver = ({ id, name, ...part }: Part & { id?: number; name: string }) => {
  const receivers = getReceivers();
  // Every receiver has a number, so a missing id matches none and leads to a new receiver. An id
  // that isn't found does the same and is not kept.
  const known = receivers.find((receiver) => receiver.id === id);
  if (known) {
    // Changes the object inside the list and not a copy, so later lookups see it. A part that
    // isn't passed stays as it was.
    return Object.assign(known, { name, ...part });
  }
  // The zero covers an empty list, where the maximum alone would be minus infinity. Ids 1, 2 and 5
  // give 6.
  const lastId = Math.max(0, ...receivers.map((receiver) => receiver.id));
  const created = createReceiver(lastId + 1, name, part);
  receivers.push(created);
  return created;
};
