import { act } from 'react';
import { createRoot, type TestInstance } from 'test-renderer';

/** A name for tests or for screen readers, the text that the view begins with, or any rule. */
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

const screen = createRoot({
  textComponentTypes: ['Text'],
  onCaughtError: (error) => {
    crash ??= error;
  },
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

const isWanted = (view: TestInstance, wanted: Wanted) =>
  typeof wanted === 'function'
    ? wanted(view)
    : view.props.testID === wanted ||
      view.props.accessibilityLabel === wanted ||
      readText(view).startsWith(wanted);

const findAll = (wanted: Wanted) =>
  screen.container.queryAll((view) => Boolean(isWanted(view, wanted))).filter(isSeen);

const isText = ({ type }: TestInstance) => type === 'Text';

/** Waits for the first that the customer can see. A crash of the app ends the waiting. */
const find = async (wanted: Wanted): Promise<TestInstance> => {
  const end = Date.now() + 60_000;
  while (!crash && Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, 20));
    const [view] = findAll(wanted);
    if (view) {
      return view;
    }
  }
  const shown = findAll(isText).map(readText).join(' | ');
  throw crash ?? new Error(`Not found: ${wanted}\nThe phone shows: ${shown}`);
};

/** Phones recognise gestures in their own code: these are the app's answers to one. */
const getGestureAnswers = ({ unstable_fiber }: TestInstance) => {
  let fiber = unstable_fiber;
  while (fiber && !fiber.memoizedProps?.gesture) {
    fiber = fiber.return;
  }
  return fiber?.memoizedProps.gesture.config as Record<string, (event: object) => void>;
};

/** What a customer sees and does on a phone. */
export const phoneScreen = {
  tell,
  show: screen.render,
  find,
  findText: (text: string) => find((view) => isText(view) && readText(view) === text),
  async press(control: Wanted) {
    const { props } = await find(
      (view) =>
        view.props.onClick && !view.props.accessibilityState?.disabled && isWanted(view, control),
    );
    await tell(() => props.onClick({}));
  },
  async pressDigits(digits: string) {
    for (const digit of digits) {
      await phoneScreen.press(`numKeyboard${digit}`);
    }
  },
  async tap(view: Wanted) {
    const { onActivate } = getGestureAnswers(await find(view));
    await tell(() => onActivate?.({}));
  },
  async swipeRight(view: Wanted) {
    const { onDeactivate } = getGestureAnswers(await find(view));
    await tell(() => onDeactivate?.({ translationX: 400 }));
  },
  /** What the phone's own code reports of a view. */
  async report(view: Wanted, event: string, nativeEvent: object) {
    const { props } = await find(view);
    await tell(() => props[event]({ nativeEvent }));
  },
};
