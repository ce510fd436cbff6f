import { createEntityReducer } from './createEntityReducer';

export type Thread = { threadKey: string };

const collection = createEntityReducer<Thread>('threads', 'threadKey');

export const threadsReducer = collection.reducer;
export const threadsActions = collection.actions;
export const threadsSelectors = collection.selectors;
