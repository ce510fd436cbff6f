/*
 * Makes the roles reply, in which the user holds every role in each mock agreement.
 */
import { type GetRolesResponse, Role } from '~/api/types/users';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';

export const getRolesResponse = (): GetRolesResponse => ({
  userRoles: [Role.COREBANK_CUSTOMER],
  agreementRoles: MOCK_AGREEMENTS.map((agreement) => ({ agreement, roles: Object.values(Role) })),
});
