/** Gives the `ref` of a view that takes neither touches nor the keyboard's focus while `isInert`. */
export type UseInert = (isInert: boolean) => ((view: unknown) => void) | undefined;
