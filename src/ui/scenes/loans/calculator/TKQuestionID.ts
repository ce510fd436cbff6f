/** The questions between the kind of a calculation and its result. */
export const TKQuestionID = {
  /** Which loans to replace. */
  A1: 'A1',
  /** The same, where money is paid out too. */
  B1: 'B1',
  /** How much money, and on what property. */
  B2: 'B2',
  /** The same for a loan beside the others. */
  C1: 'C1',
} as const;
export type TKQuestionID = (typeof TKQuestionID)[keyof typeof TKQuestionID];
