import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { List } from '~/ui/components/scroll/List';
import { useLargeScrollHeaderHelper } from './useLargeScrollHeaderHelper';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 47 }) }));

type Props = { items: readonly string[]; onDraw: (scrollY: SharedValue<number>) => void };

const Screen = ({ items, onDraw }: Props) => {
  const { scrollY, listRef, onScroll } = useLargeScrollHeaderHelper();
  onDraw(scrollY);
  return items.length > 0 ? (
    <List
      ref={listRef}
      data={items}
      keyExtractor={(item) => item}
      renderItem={({ item }) => <Text>{item}</Text>}
      onScroll={onScroll}
    />
  ) : null;
};

test('the header opens again when its list has gone', async () => {
  const onDraw = jest.fn<void, [SharedValue<number>]>();
  const { rerender } = render(<Screen items={['payment', 'bill']} onDraw={onDraw} />);
  await screen.findByText('bill');
  const scrollY = onDraw.mock.lastCall?.[0];
  scrollY?.set(300);
  rerender(<Screen items={['payment']} onDraw={onDraw} />);
  expect(scrollY?.get()).toBe(300);
  rerender(<Screen items={[]} onDraw={onDraw} />);
  expect(scrollY?.get()).toBe(0);
});
