import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { List } from './List';
import { usePullToRefreshProps } from './usePullToRefreshProps';

const items = Array.from({ length: 1000 }, (_, index) => `item ${index}`);

const Sample = ({ refresh }: { refresh: () => void }) => {
  const { onScrollAnimated } = useScrollEvent();
  return (
    <List
      data={items}
      keyExtractor={(item) => item}
      renderItem={({ item }) => <Text>{item}</Text>}
      onScroll={onScrollAnimated}
      {...usePullToRefreshProps(refresh, false)}
    />
  );
};

test('of a long list only the rows near the screen are drawn', async () => {
  render(<Sample refresh={() => undefined} />);

  expect(await screen.findByText('item 3')).toBeTruthy();
  expect(screen.queryAllByText(/^item/).length).toBeLessThan(60);
});

describe('pulled with a wheel', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const wheel = (deltaY: number, times: number) => {
    const row = screen.getByText('item 3');
    for (let count = 0; count < times; count += 1) {
      fireEvent.wheel(row, { deltaY });
      jest.advanceTimersByTime(20);
    }
  };

  test.each([
    ['far enough, it is refreshed once', 0, -40, 1],
    ['a little, it goes back', 0, -10, 0],
    ['while it coasts to its top, it only scrolls', 300, -40, 0],
  ])('%s', (_, scrollTop, deltaY, refreshes) => {
    const refresh = jest.fn();
    const { container } = render(<Sample refresh={refresh} />);
    const scrolled = [...container.querySelectorAll('div')].find(
      (element) => getComputedStyle(element).overflowY === 'auto' && element.scrollTop === 0,
    );
    if (!scrolled) {
      throw new Error('nothing scrolls');
    }
    scrolled.scrollTop = scrollTop;
    wheel(deltaY, 1);
    scrolled.scrollTop = 0;
    wheel(deltaY, 5);
    jest.advanceTimersByTime(1000);

    expect(refresh).toHaveBeenCalledTimes(refreshes);
  });
});
