/** Fields lie at the top level of the action; one that is itself named `type` replaces the type. */
export const createAction = <Type extends string, Fields extends object = object>(
  type: Type,
  fields?: Fields,
): { type: Type } & Fields => ({ type, ...fields }) as { type: Type } & Fields;
