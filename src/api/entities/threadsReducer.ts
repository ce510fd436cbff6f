import type { MessageThread } from '~/api/types/messages';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<MessageThread>('threads', 'threadKey');

export const threadsReducer = collection.reducer;
export const threadsActions = collection.actions;
export const threadsSelectors = collection.selectors;
