/**
 * Gives the `ref` of a view that takes neither touches nor the keyboard's focus while `isInert`. One that
 * `isArrival` takes the focus when it has come and the focus is nowhere, and is called by its heading.
 */
export type UseInert = (
  isInert: boolean,
  isArrival?: boolean,
) => ((view: unknown) => void) | undefined;
