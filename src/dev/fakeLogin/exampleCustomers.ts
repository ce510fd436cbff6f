import type { Country } from '~/api/types/Country';

type SharedExampleCustomer = { label: string; sub: string; orgId: string; ssn: string };

// Invented people: their national identity numbers hold no date, so nobody can have them.
export const sharedExampleCustomers: Record<
  keyof Pick<typeof Country, 'DK' | 'SE' | 'NO' | 'FO'>,
  SharedExampleCustomer[]
> = {
  DK: [
    { label: 'Small private customer', sub: '900100000000001', orgId: '9001', ssn: '0000000001' },
    { label: 'Medium private customer', sub: '900100000000002', orgId: '9001', ssn: '0000000002' },
    { label: 'Large private customer', sub: '900100000000003', orgId: '9001', ssn: '0000000003' },
    { label: 'Docs in archive', sub: '900100000000004', orgId: '9001', ssn: '0000000004' },
    { label: 'Small mixed customer', sub: '900100000000005', orgId: '9001', ssn: '0000000005' },
    { label: 'Medium mixed customer', sub: '900100000000006', orgId: '9001', ssn: '0000000006' },
    { label: 'Large mixed customer', sub: '900100000000007', orgId: '9001', ssn: '0000000007' },
    {
      label: 'Has message subscriptions and BS-Agreements',
      sub: '900100000000008',
      orgId: '9001',
      ssn: '0000000008',
    },
    { label: 'Has Credit Cards', sub: '900100000000009', orgId: '9001', ssn: '0000000009' },
    { label: 'Has User Administration', sub: '900100000000010', orgId: '9001', ssn: '0000000010' },
    { label: 'Has Zodarivorev loans', sub: '900100000000011', orgId: '9001', ssn: '0000000011' },
  ],
  SE: [
    { label: 'Small private customer', sub: '920100000000001', orgId: '9201', ssn: '000000000001' },
    { label: 'Small mixed customer', sub: '920100000000002', orgId: '9201', ssn: '000000000002' },
    { label: 'SE Investment customer', sub: '920100000000003', orgId: '9201', ssn: '000000000003' },
    {
      label: 'SE Fondkonto Investment customer',
      sub: '920100000000004',
      orgId: '9201',
      ssn: '000000000004',
    },
  ],
  NO: [
    { label: 'Medium private customer', sub: '910100000000001', orgId: '9101', ssn: '00000000001' },
    { label: 'Small mixed customer', sub: '910100000000002', orgId: '9101', ssn: '00000000002' },
    { label: 'Large mixed customer', sub: '910100000000003', orgId: '9101', ssn: '00000000003' },
    { label: 'QuillMark Data Customer', sub: '910200000000004', orgId: '9102', ssn: '00000000004' },
    { label: 'File upload enabled', sub: '910100000000005', orgId: '9101', ssn: '00000000005' },
    { label: 'Data loader data', sub: '910100000000006', orgId: '9101', ssn: '00000000006' },
  ],
  FO: [{ label: 'Small mixed customer', sub: '930100000000001', orgId: '9301', ssn: '000000001' }],
};

/** A customer whom a development build can log in without the national identity scheme. */
export type ExampleCustomer = SharedExampleCustomer & { country: string };

export const exampleCustomers: ExampleCustomer[] = Object.entries(sharedExampleCustomers).flatMap(
  ([country, customers]) =>
    customers.map((customer) => ({
      ...customer,
      country,
      label: `${customer.label} - ${country}`,
    })),
);
