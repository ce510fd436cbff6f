import { createAccountNumber } from './bankNumbers';
import type { DemoContact } from './DemoCustomer';
import type { DemoCountry } from './demoCountry';

export const createContacts =
  (country: DemoCountry) =>
  (
    name: string,
    street: string,
    town: string,
    clearingNumber: string,
    serial: number,
  ): DemoContact => ({
    name,
    addressLines: [street, town],
    clearingNumber,
    accountNumber: createAccountNumber(country, clearingNumber, serial),
  });
