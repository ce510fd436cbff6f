import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { MessageThread } from '~/api/types/messages';

const collection = createEntityReducer<MessageThread>('threads', 'threadKey');

export const threadsReducer = collection.reducer;
export const threadsActions = collection.actions;
export const threadsSelectors = collection.selectors;
