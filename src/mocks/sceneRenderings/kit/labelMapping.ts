/** Texts for the codes that the back end sends. */
export const labelMapping = (...entries: [key: string, label: string][]) =>
  entries.map(([key, label]) => ({ key, label }));
