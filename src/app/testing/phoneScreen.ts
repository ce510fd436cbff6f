import { act } from 'react';
import { Platform } from 'react-native';
import { createRoot, type TestInstance } from 'test-renderer';

/** A name for tests or for screen readers, the beginning of a text, or any rule. */
type Wanted = string | ((view: TestInstance) => unknown);

/** Tests wait for what is shown, so React may draw whenever it likes. */
const drawAtLeisure = (isAllowed: boolean) =>
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: !isAllowed });
drawAtLeisure(true);

/** A phone hands over a touch, or its news, when the answer to the one before is drawn. */
const tell = async (callback: () => void) => {
  drawAtLeisure(false);
  await act(async () => callback());
  drawAtLeisure(true);
};

let crash: unknown;

const keepCrash = (error: unknown) => {
  crash ??= error;
};

const screen = createRoot({
  textComponentTypes: ['Text'],
  onCaughtError: keepCrash,
  onUncaughtError: keepCrash,
});

/** With ordinary blanks: those within amounts don't break. */
const readText = ({ children }: TestInstance): string =>
  children
    .map((child) => (typeof child === 'string' ? child.replace(/\s/g, ' ') : readText(child)))
    .join('');

// What is still being drawn can't go on without the phone.
afterAll(() => tell(screen.unmount));

const isSeen = (view: TestInstance | null): boolean =>
  !view ||
  (view.props['aria-hidden'] !== true &&
    view.props.importantForAccessibility !== 'no-hide-descendants' &&
    isSeen(view.parent));

const isText = ({ type }: TestInstance) => type === 'Text';

const isWanted = (view: TestInstance, wanted: Wanted) => {
  if (typeof wanted === 'function') {
    return Boolean(wanted(view));
  }
  const { testID, accessibilityLabel } = view.props;
  return (
    testID === wanted ||
    accessibilityLabel === wanted ||
    (isText(view) && readText(view).startsWith(wanted))
  );
};

/** The innermost ones: a card that can be pressed may hold buttons. */
const findAll = (wanted: Wanted) =>
  screen.container.queryAll((view) => isWanted(view, wanted) && isSeen(view), {
    matchDeepestOnly: true,
  });

/** Waits for the first that the customer can see. A crash of the app ends the waiting. */
const find = async (wanted: Wanted, name = String(wanted)): Promise<TestInstance> => {
  const end = Date.now() + 60_000;
  while (!crash && Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, 50));
    const [view] = findAll(wanted);
    if (view) {
      return view;
    }
  }
  const shown = findAll(isText).map(readText).join(' | ');
  throw crash ?? new Error(`Not found: ${name}\nThe phone shows: ${shown}`);
};

/** Phones recognise gestures in their own code: these are the app's answers to one. */
const getGestureAnswers = ({ unstable_fiber }: TestInstance) => {
  let fiber = unstable_fiber;
  while (fiber && !fiber.memoizedProps?.gesture) {
    fiber = fiber.return;
  }
  return fiber?.memoizedProps.gesture.config as Record<string, (event: object) => void>;
};

const isInput = ({ type }: TestInstance) => type === 'TextInput';

/** What a customer sees and does on a phone. */
export const phoneScreen = {
  tell,
  show: screen.render,
  find: (wanted: Wanted) => find(wanted),
  findText: (text: string) => find((view) => isText(view) && readText(view) === text, text),
  async press(control: Wanted) {
    const isPressable: Wanted = (view) =>
      view.props.onClick &&
      !view.props.accessibilityState?.disabled &&
      view.queryAll((part) => isWanted(part, control), { includeSelf: true }).length > 0;
    const { props } = await find(isPressable, String(control));
    await tell(() => props.onClick({}));
  },
  /** By a double tap while a screen reader is on: it reaches what is read out, and nothing in it. */
  async activate(name: string) {
    const { props } = await find((view) => view.props.accessibilityLabel === name, name);
    const event = { nativeEvent: { actionName: 'activate' } };
    await tell(
      Platform.OS === 'ios' ? props.onAccessibilityTap : () => props.onAccessibilityAction(event),
    );
  },
  async pressDigits(digits: string) {
    for (const digit of digits) {
      await phoneScreen.press(`numKeyboard${digit}`);
    }
  },
  /** On the phone's own keyboard, into the first field. */
  async type(text: string) {
    const { props } = await find(isInput);
    await tell(() => props.onChangeText(text));
  },
  async swipeRight(view: Wanted) {
    const { onDeactivate } = getGestureAnswers(await find(view));
    await tell(() => onDeactivate?.({ translationX: 400 }));
  },
  /** What the phone's own code reports of a view. */
  async report(view: Wanted, event: string, nativeEvent: object) {
    const { props } = await find(view);
    const persist = () => undefined;
    await tell(() => props[event]({ nativeEvent, persist, isDefaultPrevented: () => false }));
  },
};
