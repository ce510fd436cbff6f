/*
 * Drives the whole control as a customer would, by drags, clicks and a screen reader's button, and
 * counts how often it submits or closes. `Form` owns the state like a real parent, but a
 * submission does not change it: the test plays the bank and sets the next state through `answer`.
 * Timers are fake, so each step has to be awaited before the next expectation means anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  createTestDataContext,
  createTestScene,
} from '~/content/dataContext/testing/createTestDataContext';
import { NSwipeApprove } from './NSwipeApprove';
import { SwipeApproveState } from './SwipeApproveState';
import { dragApproveHandle } from './testing/dragApproveHandle';

/**
 * The travel that just completes a swipe in the 375 wide frame mocked below. One less falls short,
 * so both numbers belong together.
 */
const swipeDistance = 235;
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaFrame: () => ({ x: 0, y: 0, width: 375, height: 812 }),
}));

/**
 * The async variant also lets promises settle between timers, and `act` has the resulting renders
 * done before the test goes on.
 */
const wait = (duration: number) => act(() => jest.advanceTimersByTimeAsync(duration));

/**
 * The wait of zero lets the work queued by the end of the gesture run, without moving the clock.
 */
const drag = async (travel: number) => {
  dragApproveHandle(travel);
  await wait(0);
};

type Options = { isScreenReaderEnabled?: boolean; disabled?: boolean };

type FormProps = Options & {
  submit: () => void;
  close: () => void;
  /** Receives the function with which the test answers for the bank. */
  onReady: (changeState: (state: SwipeApproveState) => void) => void;
};

const Form = ({ isScreenReaderEnabled = false, disabled, submit, close, onReady }: FormProps) => {
  const [state, setState] = useState<SwipeApproveState>(SwipeApproveState.SWIPE_IDLE);
  // The mock receives the setter after the first render. Both keep their identity, so later
  // renders don't run the effect again.
  useEffect(() => onReady(setState), [onReady]);
  return (
    <NSwipeApprove
      state={state}
      height={100}
      label="Swipe to pay"
      buttonLabel="Save"
      onSwipeComplete={submit}
      onSuccessPress={close}
      onBlockUI={() => undefined}
      isScreenReaderEnabled={isScreenReaderEnabled}
      disabled={disabled}
    />
  );
};

const renderForm = async (options: Options = {}) => {
  const { store } = createTestStore();
  // The text of this scene is the name by which the tests find the button after a success.
  const scene = createTestScene(SceneType.PAYMENT_V2, { accessibilityButtonClosePayment: 'Close' });
  const context = createTestDataContext({ scenes: [scene] });
  // Has to precede the rendering, so that the close label is there from the start.
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(context));
  const submit = jest.fn();
  const close = jest.fn();
  const onReady = jest.fn();
  render(
    <Provider store={store}>
      <Form {...options} submit={submit} close={close} onReady={onReady} />
    </Provider>,
  );
  await wait(0);
  // Awaiting this draws the state before the next one is set, so "pending" and "idle" are not
  // merged into one render.
  const answer = (state: SwipeApproveState) => act(async () => onReady.mock.lastCall?.[0](state));
  return { submit, close, answer };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only a swipe to the end submits, and only once', async () => {
  const { submit, close, answer } = await renderForm();

  // 234 of 235 is no swipe. The knob takes 400 ms to return, and waiting 500 has it back at the
  // start.
  await drag(swipeDistance - 1);
  await wait(500);
  expect(submit).not.toHaveBeenCalled();

  // The parent has not answered yet, so the state is still idle here. Neither a second drag nor
  // one after a pause may submit again.
  await drag(swipeDistance);
  await drag(swipeDistance + 50);
  await wait(500);
  await drag(swipeDistance);
  expect(submit).toHaveBeenCalledTimes(1);

  // A drag while pending counts for nothing. The return to idle is what opens the control for the
  // second submission below.
  await answer(SwipeApproveState.PENDING);
  await drag(swipeDistance);
  await answer(SwipeApproveState.SWIPE_IDLE);
  expect(submit).toHaveBeenCalledTimes(1);

  await drag(swipeDistance);
  expect(submit).toHaveBeenCalledTimes(2);

  await answer(SwipeApproveState.PENDING);
  await answer(SwipeApproveState.SUCCESS);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
  expect(submit).toHaveBeenCalledTimes(2);
});

test('a screen reader submits by a button, once, and finds the way out', async () => {
  const { submit, close, answer } = await renderForm({ isScreenReaderEnabled: true });

  const button = screen.getByRole('button', { name: 'Swipe to pay' });
  // Two clicks without a wait between them stand for a hasty double tap, and the one after 500 ms
  // for an impatient customer.
  fireEvent.click(button);
  fireEvent.click(button);
  await wait(500);
  fireEvent.click(button);
  expect(submit).toHaveBeenCalledTimes(1);

  // While the bank is working there is nothing to press, not even a disabled button.
  await answer(SwipeApproveState.PENDING);
  expect(screen.queryByRole('button')).toBeNull();

  await answer(SwipeApproveState.SUCCESS);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
});

// Both ways of submitting are tried, as each has its own check of `disabled`.
test.each([true, false])('disabled, nothing submits (screen reader: %s)', async (isSpoken) => {
  const { submit } = await renderForm({ isScreenReaderEnabled: isSpoken, disabled: true });
  if (isSpoken) {
    fireEvent.click(screen.getByRole('button', { name: 'Swipe to pay' }));
  } else {
    await drag(swipeDistance);
  }
  expect(submit).not.toHaveBeenCalled();
});
