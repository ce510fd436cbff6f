import { act, renderHook } from '@testing-library/react';
import { SwipeApproveState } from './SwipeApproveState';
import {
  getActiveAnimatedValue,
  getButtonAnimatedValue,
  getCenterAnimatedValue,
} from './swipeApproveMeasures';
import { useSwipeApproveMotion } from './useSwipeApproveMotion';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaFrame: () => ({ x: 0, y: 0, width: 375, height: 812 }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = async (duration: number) => {
  for (let passed = 0; passed < duration; passed += 100) {
    await act(async () => jest.advanceTimersByTime(100));
  }
};

const states = Object.values(SwipeApproveState);
/** The states in which the customer has something to do. */
const openStates = [
  SwipeApproveState.SWIPE_IDLE,
  SwipeApproveState.BUTTON_IDLE,
  SwipeApproveState.SUCCESS,
];

test.each(
  openStates.flatMap((last) =>
    states.flatMap((first) =>
      states.filter((second) => second !== last).map((second) => [first, second, last] as const),
    ),
  ),
)('%s, %s, %s: the control can be used, also when the steps follow fast', async (...steps) => {
  const [first, second, last] = steps;
  const onBlockUI = jest.fn();
  const { result, rerender, unmount } = renderHook(
    (state: SwipeApproveState) => useSwipeApproveMotion({ state, disabled: false, onBlockUI }),
    { initialProps: first },
  );
  rerender(second);
  await wait(100);
  rerender(last);
  await wait(2000);

  const { current: motion } = result;
  expect({
    active: motion.activeAnimatedValue.get(),
    button: motion.buttonAnimatedValue.get(),
    center: motion.centerAnimatedValue.get(),
    drag: motion.dragX.get(),
    isBlocked: onBlockUI.mock.lastCall?.[0] ?? false,
  }).toEqual({
    active: getActiveAnimatedValue(last),
    button: getButtonAnimatedValue(last),
    center: getCenterAnimatedValue(last),
    drag: last === SwipeApproveState.SUCCESS ? motion.swipeDistance : 0,
    isBlocked: false,
  });
  unmount();
});
