import type { ComponentType } from 'react';

/** Of a row of a list that uses its rows again; without one, the list has its own. */
export type ListCellComponent = ComponentType<{ index: number }> | undefined;
