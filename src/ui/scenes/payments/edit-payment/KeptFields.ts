/**
 * What a form gets back of a payment that has waited in the outbox: whoever adds a field to the form is told
 * to restore it, or to list it among those that the bank doesn't tell.
 */
export type KeptFields<Values, Untold = never> = Record<Exclude<keyof Values, Untold>, unknown>;
