/** A calendar date, "YYYY-MM-DD". */
export type DateString = string;

/** A point in time as ISO 8601 text. */
export type DateTimeString = string;
