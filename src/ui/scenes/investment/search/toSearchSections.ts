import type { GroupedSecuritySearchResponse } from '~/api/types/securities';

/** The groups that the bank found, in its order. A group without results is one, too. */
export const toSearchSections = (response: GroupedSecuritySearchResponse = {}) =>
  Object.values(response).flatMap((groups) =>
    Object.entries(groups ?? {}).flatMap(([title, group]) =>
      group ? [{ title, data: [...(group.results ?? [])] }] : [],
    ),
  );
