/**
 * Three numbered pairs, from "Term 1" with "Detail 1" up to 3.
 */
export const descriptionSamples = [1, 2, 3].map((number) => ({
  term: `Term ${number}`,
  detail: `Detail ${number}`,
}));
