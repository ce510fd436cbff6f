import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { TestPhone } from '~/app/testing/TestPhone';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { PaymentApproveContainer } from './PaymentApproveContainer';

const approve = jest.fn();

const { store } = createTestStore();
store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <TestPhone>{children}</TestPhone>
  </Provider>
);

const draw = (approvalState: SwipeApproveState, showSwipeApprove = true) => (
  <PaymentApproveContainer
    renderContent={() => <Text>bills</Text>}
    renderResponse={() => <Text>receipt</Text>}
    approvalState={approvalState}
    swipeApproveText="swipe"
    buttonLabel="save"
    onSwipeApprove={approve}
    onExitPayment={jest.fn()}
    showSwipeApprove={showSwipeApprove}
  />
);

const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const isContentTouchable = () => !screen.getByText('bills').closest('[aria-hidden="true"]');

beforeEach(() => {
  jest.useFakeTimers();
  approve.mockReset();
});
afterEach(() => jest.useRealTimers());

test('the bank is asked once the content has left, and the content returns after a refusal', async () => {
  const { rerender } = render(draw(SwipeApproveState.SWIPE_IDLE), { wrapper });
  expect(isContentTouchable()).toBe(false);
  await wait(1500);
  expect(isContentTouchable()).toBe(true);

  act(() => dragApproveHandle());
  await wait(299);
  expect(approve).not.toHaveBeenCalled();
  await wait(1);
  expect(approve).toHaveBeenCalledTimes(1);

  rerender(draw(SwipeApproveState.PENDING));
  rerender(draw(SwipeApproveState.PENDING, false));
  rerender(draw(SwipeApproveState.PENDING));
  await wait(3000);
  expect(isContentTouchable()).toBe(false);

  rerender(draw(SwipeApproveState.SWIPE_IDLE));
  await wait(1500);
  expect(isContentTouchable()).toBe(true);
});

test('who approves again as soon as the content returns gets to the receipt', async () => {
  const { rerender } = render(draw(SwipeApproveState.SWIPE_IDLE), { wrapper });
  await wait(1500);
  act(() => dragApproveHandle());
  await wait(300);
  rerender(draw(SwipeApproveState.PENDING));
  rerender(draw(SwipeApproveState.SWIPE_IDLE));
  await wait(500);
  act(() => dragApproveHandle());
  await wait(300);
  expect(approve).toHaveBeenCalledTimes(2);
  rerender(draw(SwipeApproveState.PENDING));
  rerender(draw(SwipeApproveState.SUCCESS));
  await wait(3000);
  expect(isContentTouchable()).toBe(false);
});

test('what is sent again after a question gives way to the receipt without another swipe', async () => {
  const { rerender } = render(draw(SwipeApproveState.SWIPE_IDLE), { wrapper });
  await wait(1500);
  act(() => dragApproveHandle());
  await wait(300);
  rerender(draw(SwipeApproveState.PENDING));
  rerender(draw(SwipeApproveState.SWIPE_IDLE));
  await wait(1500);
  expect(isContentTouchable()).toBe(true);

  rerender(draw(SwipeApproveState.PENDING));
  expect(isContentTouchable()).toBe(false);
  rerender(draw(SwipeApproveState.SUCCESS));
  await wait(3000);
  expect(isContentTouchable()).toBe(false);
});

test('a second press while the content leaves sends nothing, and neither does a closed screen', async () => {
  const { unmount } = render(draw(SwipeApproveState.BUTTON_IDLE), { wrapper });
  await wait(1500);
  fireEvent.click(screen.getByRole('button', { name: 'save' }));
  fireEvent.click(screen.getByRole('button', { name: 'save' }));
  await wait(1000);
  expect(approve).toHaveBeenCalledTimes(1);
  unmount();

  const next = render(draw(SwipeApproveState.BUTTON_IDLE), { wrapper });
  fireEvent.click(screen.getByRole('button', { name: 'save' }));
  next.unmount();
  await wait(1000);
  expect(approve).toHaveBeenCalledTimes(1);
});
