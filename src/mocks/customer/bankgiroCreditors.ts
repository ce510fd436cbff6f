import type { DemoCustomer } from './DemoCustomer';
import { getDemoCustomer } from './getDemoCustomer';

type CreditorKey = keyof DemoCustomer['creditors'];

type BankgiroEntry = {
  readonly bgNumber: string;
  readonly sectorId: string;
  readonly postalCode: string;
  readonly town: string;
  readonly payerNumberDescription?: string;
};

export const bankgiroSectors = [
  { id: '01', name: 'El och energi' },
  { id: '02', name: 'Telefoni och bredband' },
  { id: '03', name: 'Försäkring' },
  { id: '04', name: 'Föreningar och träning' },
  { id: '05', name: 'Tidningar' },
] as const;

/** What the bank's register says about those who send the customer their bills. */
export const bankgiroCreditors: Readonly<Record<CreditorKey, BankgiroEntry>> = {
  electricity: { bgNumber: '50501055', sectorId: '01', postalCode: '352 30', town: 'Växjö' },
  phone: {
    ...{ bgNumber: '5814290', sectorId: '02', postalCode: '392 31', town: 'Kalmar' },
    payerNumberDescription: 'Ange ditt kundnummer. Det står överst på fakturan.',
  },
  insurance: {
    ...{ bgNumber: '56120447', sectorId: '03', postalCode: '211 22', town: 'Malmö' },
    payerNumberDescription: 'Ange ditt försäkringsnummer, bara siffror.',
  },
  gym: { bgNumber: '7350218', sectorId: '04', postalCode: '352 31', town: 'Växjö' },
  union: { bgNumber: '53301928', sectorId: '04', postalCode: '553 16', town: 'Jönköping' },
};

export const getBankgiroCreditors = () => {
  const { creditors } = getDemoCustomer();
  return (Object.keys(bankgiroCreditors) as CreditorKey[]).map((key) => ({
    ...bankgiroCreditors[key],
    name: creditors[key],
  }));
};

export const findBankgiroCreditor = (bgNumber: string) =>
  getBankgiroCreditors().find((creditor) => creditor.bgNumber === bgNumber);

export const findBankgiroCreditorByName = (name: string) =>
  getBankgiroCreditors().find((creditor) => creditor.name === name);

export const getCreditorAddress = ({ bgNumber, postalCode, town }: BankgiroEntry) => ({
  addressLine1: `Box ${bgNumber.slice(-3)}`,
  addressLine2: '',
  postalCode,
  postalAddress: town,
});

/** Of a creditor as a company: ten digits. */
export const createCorporateIdNumber = (bgNumber: string) => `55${bgNumber.padStart(8, '0')}`;
