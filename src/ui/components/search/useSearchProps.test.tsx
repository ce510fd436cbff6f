/*
 * Tests the search hook through a small screen with a real input, since the text lives in that
 * input and not in the state. `Screen` prints the state as one line, such as `results for "ab"`,
 * and reports openings and closings to a list. `setUp` renders it and returns helpers for typing,
 * pressing and passing time, and the tests then compare the line or the list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SearchHeaderInputStatic } from './SearchHeaderInputStatic';
import { useSearchProps } from './useSearchProps';

// Set before each render, so that the wait for a typing pause is advanced by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type ScreenProps = { debounceWait?: number; onChange: (change: string) => void };

const Screen = ({ debounceWait, onChange }: ScreenProps) => {
  const search = useSearchProps({
    debounceWait,
    onOpenSearch: () => onChange('opened'),
    onCloseSearch: () => onChange('closed'),
  });
  // Opens first and then reports the focus, in the same order as the search header does.
  const openByFocus = () => {
    search.openSearch();
    search.onInputFocus();
  };
  return (
    <>
      <ButtonShy title="Open" onPress={search.openSearch} />
      <ButtonShy title="Close" onPress={search.closeSearch} />
      <ButtonShy title="Clear" onPress={search.onClearText} />
      <SearchHeaderInputStatic
        {...search}
        searchInputPlaceholder="Search"
        onInputFocus={openByFocus}
      />
      <TextPlain text={`${search.active ? 'results' : 'content'} for "${search.searchQuery}"`} />
    </>
  );
};

const setUp = (debounceWait?: number) => {
  const changes: string[] = [];
  const { store } = createTestStore();
  // Dispatched before rendering, so that the data context is there from the first render on.
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  render(
    <Provider store={store}>
      <Screen debounceWait={debounceWait} onChange={(change) => changes.push(change)} />
    </Provider>,
  );
  const input = screen.getByLabelText<HTMLInputElement>('Search');
  return {
    changes,
    input,
    type: (text: string) => fireEvent.change(input, { target: { value: text } }),
    // `act` applies the state updates that the timers set off before the next check reads the
    // screen.
    pass: (time: number) => act(() => jest.advanceTimersByTimeAsync(time)),
    press: (name: string) => fireEvent.click(screen.getByRole('button', { name })),
  };
};

test('the results follow the text once typing pauses', async () => {
  const { type, pass, press } = setUp();
  press('Open');
  type('a');
  await pass(200);
  type('ab');
  // The second key restarted the wait at 200, so the query is still empty 299 later, and one more
  // millisecond brings "ab".
  await pass(299);
  expect(screen.getByText('results for ""')).toBeTruthy();
  await pass(1);
  expect(screen.getByText('results for "ab"')).toBeTruthy();
});

test('without a wait the results follow every key', () => {
  const { type } = setUp(0);
  // Typing into the closed field opens the search as well, hence `results` without a press on
  // Open.
  type('a');
  expect(screen.getByText('results for "a"')).toBeTruthy();
});

test.each([
  ['Close', 'content for ""'],
  ['Clear', 'results for ""'],
] as const)('%s also drops what has just been typed', async (name, expected) => {
  const { input, type, pass, press } = setUp();
  press('Open');
  type('abc');
  press(name);
  // Well beyond the wait, so a call left pending would have changed the query by now.
  await pass(1000);
  expect(screen.getByText(expected)).toBeTruthy();
  expect(input.value).toBe('');
  // Clearing keeps the focus for the next text, closing gives it up.
  expect(document.activeElement === input).toBe(name === 'Clear');
});

test('one opening is told once, although opening focuses the field, whose press opens', () => {
  const { changes, input, press } = setUp();
  press('Open');
  press('Close');
  // A press in a browser focuses the field before the click arrives. The two together may add just
  // one `opened`.
  act(() => input.focus());
  fireEvent.click(input);
  expect(changes).toEqual(['opened', 'closed', 'opened']);
});

test('who passes the field with Tab leaves the search closed, until they type', () => {
  const { changes, input, type } = setUp();
  // A focus without a click is what Tab causes.
  act(() => input.focus());
  expect(changes).toEqual([]);
  type('fund');
  expect(changes).toEqual(['opened']);
});
