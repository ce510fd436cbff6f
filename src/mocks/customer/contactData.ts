import type { UpdateUserInformationPayload } from '~/api/types/users';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';

type Mutable<T> = { -readonly [Key in keyof T]: T[Key] };

/** How the bank reaches the customer. */
export const getContactData = keep((): Mutable<Required<UpdateUserInformationPayload>> => {
  const { email, mobileNumber } = getDemoCustomer();
  return { email, mobileNumber };
});
