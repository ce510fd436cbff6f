import { type GetRolesResponse, Role } from '~/api/types/users';

/** Each role once: those under the given agreements, or under all, and the customer's own. */
export const getRoles = (
  { agreementRoles, userRoles }: Partial<GetRolesResponse>,
  agreements?: string | readonly string[],
): string[] => {
  const wanted = agreements ? ([] as string[]).concat(agreements) : undefined;
  const underAgreements = (agreementRoles ?? [])
    .filter(({ agreement }) => !wanted || wanted.includes(agreement))
    .flatMap(({ roles }) => roles);
  return [...new Set([...underAgreements, ...(userRoles ?? [])])];
};

export const hasRole = (
  role: Role,
  answer: Partial<GetRolesResponse>,
  agreements?: string | readonly string[],
) => getRoles(answer, agreements).includes(role);

/** Others than the bank's own customers see only a small part of the app. */
export const isCoreBankCustomer = (roles: readonly string[]) =>
  roles.includes(Role.COREBANK_CUSTOMER);

export const isInvestmentUniverseCustomer = (roles: readonly string[]) =>
  roles.includes(Role.INVESTMENT_UNIVERSE);
