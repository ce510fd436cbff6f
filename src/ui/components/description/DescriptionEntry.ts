import type { DetailValue } from './DescriptionItem';

/** A row that a list may leave out when it has nothing to tell. */
export type DescriptionEntry = {
  readonly term: string;
  readonly detail?: DetailValue;
  readonly hideDescriptionWhenUndefined?: boolean;
  readonly hideDescriptionWhenEmpty?: boolean;
};
