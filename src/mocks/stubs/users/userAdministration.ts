/*
 * Makes the mock replies for administering users: the companies a user looks after, and the users
 * in such a company. Both replies are tied to the agreements in the request, which replace the
 * drawn ids, and everything else is made up.
 */
import {
  type ListUserAdminCompaniesPayload,
  type ListUserAdminUsersInCompanyPayload,
  type UserAdminCompany,
  type UserInCompany,
  UserInCompanyStatus,
} from '~/api/types/users';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * Only two statuses are drawn; another one has to come in through the overrides.
 */
export const listUserAdminUsersInCompanyStub = stub<UserInCompany>((fake, overrides) => ({
  cpr: String(fake.whole()),
  name: fake.fullName(),
  status: fake.pick([UserInCompanyStatus.ACTIVE, UserInCompanyStatus.NOT_MIGRATED]),
  userId: fake.uuid(),
  email: fake.email(),
  lastActivityDate: fake.past(1, '2021-04-01').toLocaleDateString(),
  phoneNumber: fake.phoneNumber(),
  ...overrides,
}));

export const UserAdminCompanyStub = stub<UserAdminCompany>((fake, overrides) => ({
  companyId: fake.uuid(),
  companyPublicIdentifier: String(fake.whole()),
  companyName: fake.companyName(),
  agreement: fake.uuid(),
  ...overrides,
}));

export const listUserAdminUsersInCompanyResponseStub = ({
  agreement,
}: ListUserAdminUsersInCompanyPayload): UserInCompany[] => {
  const fake = createFakerInstance();
  // Each of the five users gets the requested agreement as userId in place of a drawn one.
  return Array.from({ length: 5 }, () =>
    listUserAdminUsersInCompanyStub({ userId: agreement }, fake),
  );
};

/**
 * One company for each agreement, in the order asked for; no agreements give an empty list.
 */
export const listUserAdminCompaniesResponseStub = ({
  agreements,
}: ListUserAdminCompaniesPayload): UserAdminCompany[] =>
  agreements.map((agreement) => UserAdminCompanyStub({ agreement }));
