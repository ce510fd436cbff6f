import { act, fireEvent, waitFor } from '@testing-library/react';
import type { Action } from 'redux';
import { templatePathToRegex } from '~/api/client/urls';
import { queryClient } from '~/api/provider/queryClient';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import type { Routine } from '~/app/routines/Routine';
import { assertExists } from '~/base/assertExists';
import type { DataContext } from '~/content/dataContext/DataContext';
import { type EndpointKey, tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { resetDemo } from '~/mocks/customer/keep';
import { FakeData } from '~/mocks/stubs/kit/FakeData';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { answerDialogs } from './answerDialogs';
import { openMainArea } from './openMainArea';

/** `WALKS=50` before the command tries more orders. */
const WALKS = Number(process.env.WALKS ?? 1);
const STEPS = 20;
/** From anywhere in a form to its approval. */
const STEPS_HOME = 12;

/** What stands in a request for a value that has to be chosen first. */
export const NOT_CHOSEN = 'one that was chosen';

/** Of what moves by itself, such as a price: what the screen says at the approval. */
export type Seen = (approval: readonly Button[], sent: unknown) => unknown;

/** What the bank is to hear, by the names in its request. */
export type Wishes = Readonly<Record<string, unknown>>;

export type Step = {
  /** As the customer would tell it. */
  readonly says: string;
  /** What they press, one after the other, by `findButtons`' names. */
  readonly press: readonly RegExp[];
  /** What they then type, by the names of the fields. */
  readonly types?: Readonly<Record<string, string>>;
  readonly wants?: Wishes;
  /** What is sent also if something else would follow from later steps. */
  readonly keeps?: Wishes;
  /** A switch, for example: other choices lead on. */
  readonly staysOpen?: boolean;
  /** Instead of what is pressed and typed; then the first press only tells whether it can be done. */
  readonly does?: () => Promise<void>;
};

/** The customer's way so far. Steps may change what is wanted. */
export type Walk = {
  wishes: Wishes;
  kept: Wishes;
  readonly send: (...actions: Action[]) => Promise<void>;
  /** Until the form has been drawn. */
  readonly waitForForm: () => Promise<void>;
  /** Presses what sends, and compares the request with what is wanted. */
  readonly submit: (sendIt: () => Promise<unknown>, more?: Wishes) => Promise<void>;
};

export type WalkedForm = {
  /** Of the first order: where there is a choice, one that has found a fault. */
  readonly seed: number;
  readonly dataContext?: DataContext;
  /** Opens it; a function, if it is opened with what only the customer of the country has. */
  readonly open: Action | (() => Action);
  /** What is pressed as soon as it is open. */
  readonly begin?: readonly RegExp[];
  /** Without panels: no choice leads on. */
  readonly isFlat?: boolean;
  /** The button that leads on, and to the swipe: "Næste" if nothing is said. */
  readonly next?: RegExp;
  readonly endpoints: readonly EndpointKey[];
  /** The bank refuses all that this doesn't answer, so that the customer can go on. */
  readonly answer?: (request: Wishes, endpoint: EndpointKey) => object | undefined;
  readonly routines?: readonly Routine[];
  /** What is sent if the customer chooses nothing but what has to be chosen. */
  readonly wants: Wishes;
  /** For the customer of the country. */
  readonly getSteps: (walk: Walk) => readonly Step[];
};

/** Nobody reaches what is covered, or greyed out. */
const isOutOfReach = (element: HTMLElement) =>
  element.inert ||
  element.getAttribute('aria-hidden') === 'true' ||
  element.getAttribute('aria-disabled') === 'true';

const findAll = (isWanted: (element: HTMLElement) => boolean) => {
  const found: HTMLElement[] = [];
  const search = (element: HTMLElement) => {
    if (isOutOfReach(element)) {
      return;
    }
    if (isWanted(element)) {
      found.push(element);
    }
    for (let child = element.firstElementChild; child; child = child.nextElementSibling) {
      search(child as HTMLElement);
    }
  };
  search(document.body);
  return found;
};

type Button = { readonly button: HTMLElement; readonly name: string };

const pressable = new Set<string | null>(['button', 'switch', 'tab', 'radio']);

/** What can be pressed. A name is its test id, what is read out, and what is written on it. */
export const findButtons = (): readonly Button[] =>
  findAll((element) => pressable.has(element.getAttribute('role'))).map((button) => ({
    button,
    name: [button.dataset.testid, button.getAttribute('aria-label'), button.textContent].join(' '),
  }));

const listNames = () =>
  findButtons()
    .map(({ name }) => name)
    .join();

const isThere = (name: RegExp | undefined) => findButtons().some((one) => name?.test(one.name));

const pause = () => new Promise((resolve) => setTimeout(resolve, 30));

/** Until the bank has answered, and the panels are drawn. */
const settle = async () => {
  do {
    await act(pause);
  } while (queryClient.isFetching() + queryClient.isMutating() > 0);
};

const click = async (button: HTMLElement) => {
  await act(async () => fireEvent.click(button));
  await settle();
};

export const press = async (name: RegExp) => {
  const { button } = await waitFor(() =>
    assertExists(
      findButtons().findLast((one) => name.test(one.name)),
      `No button ${name}`,
    ),
  );
  await click(button);
};

const take = async ({ press: names, types, does }: Step) => {
  if (does) {
    return does();
  }
  for (const name of names) {
    await press(name);
  }
  for (const [label, value] of Object.entries(types ?? {})) {
    const field = await waitFor(() =>
      assertExists(
        findAll(
          (one) => one.getAttribute('aria-label') === label && one.matches('input, textarea'),
        )[0],
        `No field ${label}`,
      ),
    );
    await act(async () => fireEvent.change(field, { target: { value } }));
    await settle();
  }
  if (types) {
    await press(/^\S* *(Anvend|Godkend)$/);
  }
};

/** So is a list of them: of the orders that go off together, for example. */
const isRecord = (value: unknown): value is object =>
  Array.isArray(value) ? value.some(isRecord) : typeof value === 'object' && value !== null;

/** All that a request says, without its structure: a name that stands twice keeps that of its parent. */
const flatten = (value: object): Wishes => {
  const entries = Object.entries(value);
  const flat: Record<string, unknown> = {};
  for (const [key, inner] of entries.filter(([, one]) => !isRecord(one))) {
    flat[key] = Array.isArray(inner) ? inner.join() : inner;
  }
  for (const [parent, inner] of entries.filter(([, one]) => isRecord(one))) {
    for (const [key, one] of Object.entries(flatten(inner))) {
      flat[key in flat ? `${parent}.${key}` : key] = one;
    }
  }
  return flat;
};

/** The days on which a bank works move the date: what counts is the day that the customer sees. */
const isSeenDay = (key: string, day: unknown, approval: readonly Button[]) =>
  /Date$/.test(key) &&
  approval.some(
    ({ name }) =>
      /^ (Kalender|\S*dato), /i.test(name) &&
      String(day)
        .split('-')
        .every((part) => name.includes(part)),
  );

const findLies = (request: Wishes, wishes: Wishes, approval: readonly Button[]) => {
  const sent = flatten(request);
  return Object.keys({ ...sent, ...wishes }).flatMap((key) => {
    const [said, wish] = [sent[key], wishes[key]];
    const wanted = typeof wish === 'function' ? (wish as Seen)(approval, said) : wish;
    return (said || undefined) === (wanted || undefined) || isSeenDay(key, said, approval)
      ? []
      : [`${key} "${said}" instead of "${wanted}"`];
  });
};

export const isSwipeable = () =>
  findAll(({ dataset }) => dataset.testid === 'swipeToApproveHandle').length > 0;

/**
 * Goes back and forth in a form, and changes its mind, in an order that the seed decides. Whenever it can
 * be approved, the bank hears what was chosen last, all of it, and nothing else. A choice leads on, and
 * whoever has chosen everything gets to the approval.
 */
const wander = async (form: WalkedForm, seed: number, story: string[]) => {
  const { open, begin = [], next = /^\S* *Næste$/, endpoints, answer, getSteps } = form;
  const random = new FakeData(seed);
  const requests: Wishes[] = [];
  answerDialogs('Ok');
  const { send } = await openMainArea({
    dataContext: form.dataContext,
    routines: [errorHandlerSaga, ...(form.routines ?? [])],
    prepareBank: (bank) => {
      for (const endpoint of endpoints) {
        const reply = ({ data = '' }): [number, object] => {
          const request: Wishes = JSON.parse(data);
          requests.push(request);
          const body = answer?.(request, endpoint);
          return body ? [200, body] : [400, { code: 'EB00999' }];
        };
        const path = tarnTestEndpoints[endpoint];
        // As the demo has it, whose answer this one replaces.
        const url = path.includes('[') ? templatePathToRegex(path) : path;
        bank.onPost(url).reply(reply);
        bank.onPatch(url).reply(reply);
        bank.onPut(url).reply(reply);
      }
    },
  });

  const fail = (what: string): never => {
    throw new Error(what);
  };
  const isAhead = ({ name }: Button) => next.test(name) || /^panelHeader/.test(name);
  const findWays = () =>
    findButtons().filter(
      (button) => isAhead(button) || /^(\S* Gå til |goTo\w+PanelButton )/.test(button.name),
    );
  const walk: Walk = {
    wishes: form.wants,
    kept: {},
    send,
    waitForForm: () =>
      waitFor(() => expect(findWays().length + findChoices().length).toBeGreaterThan(0)),
    submit: async (sendIt, more) => {
      const approval = findButtons();
      const { length } = requests;
      await sendIt();
      await waitFor(() => expect(requests).toHaveLength(length + 1));
      await settle();
      const wanted = { ...walk.wishes, ...walk.kept, ...more };
      const lies = findLies(assertExists(requests.at(-1)), wanted, approval);
      if (lies.length > 0) {
        fail(`the bank hears ${lies.join(', ')}`);
      }
    },
  };
  const approve = async () => {
    story.push('approves');
    await walk.submit(() => act(async () => dragApproveHandle()));
    // The bank has said no, and everything is still there.
    await waitFor(() => expect(isSwipeable() || isThere(next)).toBe(true));
  };
  const findChoices = () => {
    const buttons = findButtons();
    return getSteps(walk).filter(({ press: [first] }) =>
      buttons.some(({ name }) => first?.test(name)),
    );
  };
  const choose = async (step: Step) => {
    story.push(step.says);
    await take(step);
    if (step.does) {
      return;
    }
    walk.wishes = { ...walk.wishes, ...step.wants };
    walk.kept = { ...walk.kept, ...step.keeps };
    if (!form.isFlat && !step.staysOpen && !isSwipeable() && isThere(step.press.at(-1))) {
      fail('is not led on');
    }
  };

  const go = async ({ button, name }: Button) => {
    story.push(`presses "${name.replace(/^\S* +/, '').trim()}"`);
    await click(button);
  };

  await send(typeof open === 'function' ? open() : open);
  await walk.waitForForm();
  await settle();
  for (const name of begin) {
    await press(name);
  }
  for (let count = 0; count < STEPS; count += 1) {
    const choices = findChoices();
    const ways = findWays();
    if (choices.length === 0 || (ways.length > 0 && random.coin())) {
      await go(random.pick(ways) ?? fail('cannot press anything'));
    } else {
      await choose(assertExists(random.pick(choices)));
    }
    if (isSwipeable()) {
      await approve();
    }
  }

  let isRefused = false;
  for (let count = 0; !isSwipeable(); count += 1) {
    if (count === STEPS_HOME) {
      fail('never gets to the approval');
    }
    const choices = findChoices();
    const missing = choices.filter(({ wants = {} }) =>
      Object.keys(wants).some((key) => walk.wishes[key] === NOT_CHOSEN),
    );
    const buttons = findButtons();
    const ahead =
      buttons.find(({ name }) => next.test(name)) ??
      (missing.length > 0 ? undefined : buttons.find(isAhead));
    if (ahead && !isRefused) {
      const before = listNames();
      await go(ahead);
      // Something has to be chosen first.
      isRefused = listNames() === before;
    } else {
      isRefused = false;
      await choose(random.pick(missing.length > 0 ? missing : choices) ?? fail('is held up'));
    }
  }
  await approve();
};

/** Has customers walk through forms, each on their own way. */
export const testInAnyOrder = (forms: Readonly<Record<string, WalkedForm>>) => {
  const walks = Object.entries(forms).flatMap(([name, form]) =>
    Array.from({ length: WALKS }, (_, index) => [name, form.seed + index, form] as const),
  );
  afterEach(() => {
    jest.restoreAllMocks();
    resetDemo();
  });
  test.each(walks)(
    '%s says what the customer has chosen, in any order (%i)',
    async (_, seed, form) => {
      const story = ['The customer'];
      try {
        await wander(form, seed, story);
      } catch (error) {
        throw new Error(`${story.join('\n- ')}\nand ${error}`, { cause: error });
      }
    },
  );
};
