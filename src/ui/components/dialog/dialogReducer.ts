export type DialogEntry = { id: string | number; dialogType: string; options: object };

const initialState: DialogEntry[] = [];

export const dialogReducer = (state = initialState): DialogEntry[] => state;
