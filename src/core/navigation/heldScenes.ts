/** Screens in which something is being sent or signed. Whoever leads to another tab would close them unasked. */
export const heldScenes = new Set<object>();
