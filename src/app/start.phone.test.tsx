import { act, type ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { createRoot, type TestInstance } from 'test-renderer';

type Props = Record<string, unknown>;

// What still waits at the end must not run without the app.
jest.useFakeTimers({ advanceTimers: true, doNotFake: ['setImmediate'] });

let crash: unknown;
const phone = createRoot({
  textComponentTypes: ['Text'],
  onCaughtError: (error) => {
    crash ??= error;
  },
});

const readText = ({ children }: TestInstance): string =>
  children.map((child) => (typeof child === 'string' ? child : readText(child))).join('');

const isSeen = (view: TestInstance | null): boolean =>
  !view ||
  (view.props['aria-hidden'] !== true &&
    view.props.importantForAccessibility !== 'no-hide-descendants' &&
    isSeen(view.parent));

const find = async (isWanted: (view: TestInstance) => boolean) => {
  const end = Date.now() + 60_000;
  while (!crash && Date.now() < end) {
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));
    const view = phone.container.queryAll(isWanted).find(isSeen);
    if (view) {
      return view;
    }
  }
  throw crash ?? new Error(`Not found: ${isWanted}\n${readText(phone.container)}`);
};

const findById = (testID: string) => find(({ props }) => props.testID === testID);
const findByText = (text: string) =>
  find((view) => view.type === 'Text' && readText(view) === text);

/** Controls have a name for tests, or the text that they begin with. */
const press = async (name: string) => {
  const control = await find(
    (view) =>
      view.props.onClick &&
      !view.props.accessibilityState?.disabled &&
      (view.props.testID === name || readText(view).startsWith(name)),
  );
  await act(async () => control.props.onClick({}));
};

const typeDigits = async (digits: string) => {
  for (const digit of digits) {
    await press(`numKeyboard${digit}`);
  }
};

/** Phones recognise gestures in their own code: these are the app's answers to one. */
const getGestureAnswers = (view: TestInstance) => {
  let fiber = view.unstable_fiber;
  while (fiber && !fiber.memoizedProps?.gesture) {
    fiber = fiber.return;
  }
  return fiber?.memoizedProps.gesture.config as Record<string, (event: Props) => void>;
};

const logIn = async () => {
  await press('Accepter');
  await press('skipOnboardingButton');
  const logo = await find(({ props }) => props.accessibilityLabel === 'MitID logo');
  await act(async () => getGestureAnswers(logo).onActivate?.({}));
  await press('Demo Login');
  await press('Vælg kode');
  await typeDigits('12341234');
  await press('companySelectorItem0');
  await press('closeOverlayButton');
};

const swipeToApprove = async () => {
  const { onDeactivate } = getGestureAnswers(await findById('swipeToApproveHandle'));
  await act(async () => onDeactivate?.({ translationX: 400 }));
};

/** The page leaves for this address when the customer has signed. */
const sign = async () => {
  const { props } = await find(({ type }) => type === 'RNCWebView');
  const nativeEvent = { url: 'https://pkce/', loading: true };
  await act(async () => props.onLoadingStart({ nativeEvent }));
};

test('a customer starts the app for the first time, looks at an account and pays', async () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('./index');
  const Root = register.mock.lastCall?.[1]() as ComponentType;
  await act(async () => phone.render(<Root />));
  await logIn();

  await press('N5FinancialOverviewTab');
  await press('Budgetkonto');
  await findByText('Vis kommende betalinger');
  await press('quickAccessButton');
  await typeDigits('125');
  await press('Næste');
  await press('AccountTo-accountListTarnOption-0');
  await swipeToApprove();
  await sign();
  await press('swipeToApproveSuccessButtonId');
  await findByText('1.115,40');
});
