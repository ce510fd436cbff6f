import {
  BankIdNorwayStatus,
  type ListBankIdNorwayResponse,
  type OrderBankIdNorwayResponse,
  type OrderStatusBankIdNorwayResponse,
} from '~/api/types/bankId';
import { SigningStatus } from '~/api/types/enums';
import { dateUtc } from '~/base/helpers/dates';

const getDayOfYear = (years: number) => `${dateUtc().year() + years}-04-18`;

export const listBankIdNoResponseStub = (): ListBankIdNorwayResponse => ({
  status: BankIdNorwayStatus.ACTIVATED,
  name: 'Ingrid Haugestad',
  birthDate: '1984-05-17',
  issuerBank: '9710',
  digipassNumber: '1234567890123_1',
  validFrom: getDayOfYear(-1),
  validTo: getDayOfYear(1),
  services: 'Signing',
  bankId: '9710-123456',
});

export const orderBankIdNorwayResponseStub = (): OrderBankIdNorwayResponse => ({
  processId: '1234',
});

/** Never done: the screen goes on asking, and offering to sign. */
export const orderStatusBankIdNorwayResponseStub = (): OrderStatusBankIdNorwayResponse => ({
  status: SigningStatus.READY_FOR_SIGNING,
  signingUrl: 'https://sign.bankid.invalid',
});
