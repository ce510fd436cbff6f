import type { GetRolesResponse } from '~/api/types/users';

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
