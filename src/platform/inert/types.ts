type RefOfView = ((view: unknown) => void) | undefined;

/** Gives the `ref` of a view that takes neither touches nor the keyboard's focus while `isInert`. */
export type UseInert = (isInert: boolean) => RefOfView;

/**
 * The same for what comes up in the place of something else: a screen, a step, a dialog, a receipt. Who
 * uses the keyboard or a screen reader is led there, and hears its heading. `titleId` is the id of a view
 * outside that may hold it.
 */
export type UseArrival = (isHidden: boolean, titleId?: string) => RefOfView;
