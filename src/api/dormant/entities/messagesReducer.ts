import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { ThreadMessage } from '~/api/types/messages';
import type { RootState } from '~/app/store/rootReducer';
import { memoizeLatest } from '~/base/helpers/memoizeLatest';

const collection = createEntityReducer<ThreadMessage>('messages', 'messageKey');

export const messagesReducer = collection.reducer;
export const messagesActions = collection.actions;

const sortByCreation = memoizeLatest((all: readonly ThreadMessage[]) =>
  [...all].sort((a, b) => Date.parse(a.createdTimestamp) - Date.parse(b.createdTimestamp)),
);

const makeByThreadKeySelector = () => {
  const select = memoizeLatest((sorted: ThreadMessage[], threadKey: string) =>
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
