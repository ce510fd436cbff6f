import { memoizeLatest } from '~/app/store/memoizeLatest';
import type { RootState } from '~/app/store/rootReducer';
import { createEntityReducer } from './createEntityReducer';

export type Message = { messageKey: string; threadKey: string; createdTimestamp: string };

const collection = createEntityReducer<Message>('messages', 'messageKey');

export const messagesReducer = collection.reducer;
export const messagesActions = collection.actions;

const sortByCreation = memoizeLatest((all: Message[]) =>
  [...all].sort((a, b) => Date.parse(a.createdTimestamp) - Date.parse(b.createdTimestamp)),
);

const makeByThreadKeySelector = () => {
  const select = memoizeLatest((sorted: Message[], threadKey: string) =>
    sorted.filter((message) => message.threadKey === threadKey),
  );
  return (state: RootState, threadKey: string) =>
    select(sortByCreation(state.entities.messages.all), threadKey);
};

export const messagesSelector = {
  ...collection.selectors,
  makeByThreadKeySelector,
  byThreadKey: makeByThreadKeySelector(),
};
