type RefOfView = ((view: unknown) => void) | undefined;

/** Gives the `ref` of a view that takes neither touches nor the keyboard's focus while `isInert`. */
export type UseInert = (isInert: boolean) => RefOfView;

export type ArrivalTitle = {
  /** The id of a view outside that may hold the heading. */
  readonly titleId?: string;
  /** What it is called without a heading. */
  readonly name?: string;
};

/**
 * The same for what comes up in the place of something else: a screen, a step, a dialog, a receipt. Who
 * uses the keyboard or a screen reader is led there, and hears its heading.
 */
export type UseArrival = (isHidden: boolean, title?: ArrivalTitle) => RefOfView;
