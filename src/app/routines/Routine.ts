/** A long-running flow without arguments, as the root routine starts it. */
export type Routine = () => Generator<unknown, unknown, never>;
