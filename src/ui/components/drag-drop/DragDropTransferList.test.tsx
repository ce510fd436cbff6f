/*
 * Drives the real list with a fake finger: the gesture mock keeps the callbacks that the list
 * registers, and the helpers call them as a touch would. A case holds a point, moves through
 * others, releases, and then compares the names that reached `onDragDropRelease`. `renderList` has
 * to come first, since there are no callbacks before it.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { DragDropTransferList } from './DragDropTransferList';

type Point = { x: number; y: number };
type Finger = Record<'onActivate' | 'onUpdate' | 'onDeactivate', (point: Point) => void>;

/**
 * Replaced at each render, so the helpers read it when they are called. Jest lets a mock factory
 * use an outer variable only if its name begins with `mock`.
 */
let mockFinger: Finger;
jest.mock('react-native-gesture-handler', () => ({
  GestureDetector: ({ children }: { children: unknown }) => children,
  usePanGesture: (callbacks: Finger) => {
    mockFinger = callbacks;
  },
}));

jest.mock('~/ui/components/layout/displaySize', () => ({ displayWidth: 375, displayHeight: 812 }));

const listHeight = 400;

// The test DOM computes no layout, so every element claims the list's height, and the observer
// reports its target as soon as it is observed.
beforeAll(() => {
  Object.defineProperty(HTMLElement.prototype, 'offsetHeight', { value: listHeight });
  globalThis.ResizeObserver = class {
    constructor(private readonly report: ResizeObserverCallback) {}
    observe(target: Element) {
      this.report([{ target } as ResizeObserverEntry], this);
    }
    unobserve() {}
    disconnect() {}
  };
});

type Row = { name: string; height: number; isDraggable: boolean };

const account = (name: string): Row => ({ name, height: 80, isDraggable: true });
const header: Row = { name: 'Header', height: 60, isDraggable: false };
// The rows begin at 0, 80, 140 and 220.
const rows = [account('First'), header, account('Second'), account('Third')];

const renderList = async (data: Row[]) => {
  const onDrop = jest.fn();
  const draw = (next: Row[]) => (
    <DragDropTransferList
      data={next}
      keyExtractor={({ name }) => name}
      renderItem={({ item }) => <Text>{item.name}</Text>}
      renderBackgroundColor={() => ({
        itemBackgroundColor: '#ffffff',
        itemBackgroundColorActive: '#eeeeee',
      })}
      labelFrom="From"
      labelTo="To"
      onDragDropRelease={(from, to) => onDrop(from.name, to.name)}
    />
  );
  const { rerender } = render(draw(data));
  await screen.findByText('First');
  return { onDrop, change: (next: Row[]) => act(async () => rerender(draw(next))) };
};

const hold = (point: Point) => act(async () => mockFinger.onActivate(point));
const moveTo = (point: Point) => act(async () => mockFinger.onUpdate(point));
/**
 * The point lies on the first row, yet a drop on "Second" is expected to stay there: the moves
 * choose the target, not the release.
 */
const release = () => act(async () => mockFinger.onDeactivate({ x: 0, y: 0 }));

const at = (y: number, x = 100) => ({ x, y });

// Over the header at y = 100 the target stays the last row that was passed, "Second". An expected
// value of `undefined` means that no drop is reported at all.
it.each([
  ['on a row below', [at(40), at(180)], ['First', 'Second']],
  ['on the first row', [at(260), at(180), at(40)], ['Third', 'First']],
  ['on a header, after a row', [at(260), at(180), at(100)], ['Third', 'Second']],
  ['on itself', [at(40), at(180), at(40)], undefined],
  ['without having moved', [at(40)], undefined],
  ['at the side', [at(40), at(180), at(180, 5)], undefined],
  ['below the list', [at(40), at(180), at(listHeight + 1)], undefined],
  ['after a header was held', [at(100), at(180)], undefined],
])('a row that is dropped %s', async (_, [start, ...points], expected) => {
  const { onDrop } = await renderList(rows);
  await hold(start as Point);
  for (const point of points) {
    await moveTo(point);
  }
  await release();
  expect(onDrop.mock.calls).toEqual(expected ? [expected] : []);
});

it('a drag goes on between the same rows when others are loaded meanwhile', async () => {
  const { onDrop, change } = await renderList(rows);
  await hold(at(40));
  // In the new order "First" would lie from 220 to 300, right under the next move to 260. Only the
  // held rows still have "Third" there.
  await change([account('New'), ...rows].reverse());
  await moveTo(at(260));
  expect(screen.queryByText('New')).toBeNull();

  await release();
  expect(onDrop.mock.calls).toEqual([['First', 'Third']]);
  expect(screen.getByText('New')).toBeTruthy();
});
