import type { Role } from '~/api/types/users';
import { hasRole } from './getRoles';
import { useRoles } from './useRoles';

export const useHasRole = (role: Role, agreements?: string | readonly string[]) => {
  const { data, isLoading, error } = useRoles();
  return {
    hasRole: data ? hasRole(role, data, agreements) : false,
    isLoading,
    /** Only while nothing is known: an earlier answer still counts. */
    error: data ? null : error,
  };
};
