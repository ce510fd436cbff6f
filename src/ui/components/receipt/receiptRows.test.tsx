import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import type { DescriptionEntry } from '~/ui/components/description/DescriptionEntry';
import { TransactionDetails } from '~/ui/components/spot/TransactionDetails';
import { Receipt } from './Receipt';

const whenUndefined = { hideDescriptionWhenUndefined: true };
const whenEmpty = { hideDescriptionWhenEmpty: true };

test.each<[string, Omit<DescriptionEntry, 'term'>, boolean, boolean]>([
  ['an empty text', { detail: '' }, true, true],
  ['a value', { detail: 'text', ...whenUndefined, ...whenEmpty }, true, true],
  ['nothing, hidden when undefined', { ...whenUndefined }, false, false],
  ['an empty text, hidden when undefined', { detail: '', ...whenUndefined }, false, false],
  ['zero, hidden when undefined', { detail: 0, ...whenUndefined }, false, true],
  ['zero, hidden when empty', { detail: 0, ...whenEmpty }, true, true],
  ['no lines, hidden when empty', { detail: [], ...whenEmpty }, false, false],
  ['nothing, hidden when empty', { ...whenEmpty }, true, true],
])('a row with %s', (_, entry, isOnReceipt, isOnCard) => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const list = [{ term: 'Term', ...entry }];
  const { rerender } = render(<Receipt details={list} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(screen.queryByText('Term') !== null).toBe(isOnReceipt);

  rerender(<TransactionDetails subtitle="" amount="1" descriptionList={list} />);
  expect(screen.queryByText('Term') !== null).toBe(isOnCard);
});
