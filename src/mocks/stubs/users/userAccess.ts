/*
 * Makes up what a user may do with accounts and which permissions they hold. The stubs build on
 * one another: an account with a role extends a base account, and a group draws its own
 * permissions. The list reply creates one fake instance and passes it down through all of them.
 */
import {
  type ListUserAccessDetailsResponse,
  type UserAccessPermission,
  type UserAccessPermissionGroup,
  UserAccessPermissionGroupName,
  UserAccessRoles,
  type UserAccountAccess,
  type UserBaseAccountAccess,
} from '~/api/types/users';
import { createFakerInstance, type FakeData } from '~/mocks/stubs/kit/FakeData';
import { randomEnumValue } from '~/mocks/stubs/kit/randomEnum';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * The two flags are drawn apart, so a permission can have a value without being enabled.
 */
const drawFlag = (fake: FakeData) => ({ enabled: fake.coin(), value: fake.coin() });

export const UserBaseAccountAccessStub = stub<UserBaseAccountAccess>((fake, overrides) => ({
  accountCombinedKey: fake.uuid(),
  bankAccount: {
    accountName: fake.accountName(),
    bankAccountNumber: {
      clearingNumber: String(fake.whole(1000, 9999)),
      accountNumber: String(fake.whole(1_000_000_000, 9_999_999_999)),
    },
  },
  permissions: {
    creditAllowed: drawFlag(fake),
    debitAllowed: drawFlag(fake),
    requestAllowed: drawFlag(fake),
    overdraftAllowed: drawFlag(fake),
  },
  ...overrides,
}));

/**
 * The overrides go in twice: the base stub applies them to its own fields, and the last spread
 * lets them replace the drawn role as well.
 */
export const UserAccountAccessStub = stub<UserAccountAccess>((fake, overrides) => ({
  ...UserBaseAccountAccessStub(overrides, fake),
  userRole: randomEnumValue(UserAccessRoles),
  ...overrides,
}));

export const UserAccessPermissionStub = stub<UserAccessPermission>((fake, overrides) => {
  // Drawn first because the name repeats it: id 7 gives permission-7. An override of the id alone
  // leaves the name as drawn.
  const id = fake.whole();
  return { id, name: `permission-${id}`, isActive: fake.coin(), ...overrides };
});

/**
 * Runs draw once for each item, so the items differ instead of being one shared object.
 */
const drawList = <Item>(count: number, draw: () => Item) => Array.from({ length: count }, draw);

/**
 * The count may be 0, so a group without permissions has to be expected.
 */
export const UserAccessPermissionGroupStub = stub<UserAccessPermissionGroup>((fake, overrides) => ({
  groupName: randomEnumValue(UserAccessPermissionGroupName),
  permissions: drawList(fake.whole(0, 6), () => UserAccessPermissionStub({}, fake)),
  ...overrides,
}));

export const listUserAccessDetailsResponseStub = (): ListUserAccessDetailsResponse => {
  const fake = createFakerInstance();
  return {
    accounts: drawList(5, () => UserAccountAccessStub({}, fake)),
    otherAccounts: drawList(4, () => UserBaseAccountAccessStub({}, fake)),
    permissionGroups: drawList(6, () => UserAccessPermissionGroupStub({}, fake)),
  };
};
