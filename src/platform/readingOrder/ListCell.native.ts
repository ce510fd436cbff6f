import type { ListCellComponent } from './types';

/** Phones read what is on the screen from top to bottom. */
export const ListCell: ListCellComponent = undefined;
