import { Role } from '~/api/types/users';

/** Others than the bank's own customers see only a small part of the app. */
export const isCoreBankCustomer = (roles: readonly string[]) =>
  roles.includes(Role.COREBANK_CUSTOMER);
