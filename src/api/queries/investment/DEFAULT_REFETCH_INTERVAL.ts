/** How often prices are read anew while a screen shows them, in milliseconds. */
export const DEFAULT_REFETCH_INTERVAL = 45_000;
