import { act, fireEvent, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import type { DataContext } from '~/content/dataContext/DataContext';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { answerOrder } from '~/mocks/backend/paymentReplies';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { getOutbox } from '~/mocks/customer/outbox';
import { FakeData } from '~/mocks/stubs/kit/FakeData';
import { EditPaymentSagaActions } from '~/ui/scenes/payments/shared/EditPaymentSagaActions';
import editPaymentSaga from '~/ui/scenes/payments/shared/editPaymentSaga';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { answerDialogs, approve, refuse } from './openPayment';

const STEPS = 20;

/** What the bank is to hear, by the names in its request. */
export type Wishes = Readonly<Record<string, unknown>>;

export type Step = {
  /** As the customer would tell it. */
  readonly says: string;
  /** What they press, one after the other. */
  readonly press: readonly RegExp[];
  /** What they then type, by the names of the fields. */
  readonly types?: Readonly<Record<string, string>>;
  readonly wants?: Wishes;
  /** What the payment says also if something else would follow from later steps. */
  readonly keeps?: Wishes;
  /** Nothing but the amount stays. */
  readonly startsAnew?: boolean;
  /** Instead of what is pressed and typed; then the first press only tells whether it can be done. */
  readonly does?: () => Promise<void>;
};

export type PaymentForm = {
  /** Of the first order: where there is a choice, one that has found a fault. */
  readonly seed: number;
  readonly dataContext: DataContext;
  /** Among the kinds of payments that the customer can choose from. */
  readonly tab?: RegExp;
  readonly payload?: PaymentPayload;
  readonly wants: Wishes;
  /** For the customer of the country. */
  readonly getSteps: () => readonly Step[];
};

/** Nobody reaches what is covered, or greyed out. */
const isOutOfReach = (element: HTMLElement) =>
  element.inert ||
  element.getAttribute('aria-hidden') === 'true' ||
  element.getAttribute('aria-disabled') === 'true';

const findAll = (selector: string) => {
  // The way up is long, and most of it is the same for all.
  const known = new Map<HTMLElement | null, boolean>([[null, true]]);
  const isWithinReach = (element: HTMLElement | null): boolean => {
    const answer =
      known.get(element) ??
      (element !== null && !isOutOfReach(element) && isWithinReach(element.parentElement));
    known.set(element, answer);
    return answer;
  };
  return [...document.querySelectorAll<HTMLElement>(selector)].filter(isWithinReach);
};

type Button = { readonly button: HTMLElement; readonly name: string };

const findButtons = (): readonly Button[] =>
  findAll('[role="button"], [role="switch"]').map((button) => ({
    button,
    /** Its test id, what is read out, and what is written on it. */
    name: [button.dataset.testid, button.getAttribute('aria-label'), button.textContent].join(' '),
  }));

/** Until the bank has answered, and the panels are drawn. */
const settle = async () => {
  do {
    await act(() => new Promise((resolve) => setTimeout(resolve, 30)));
  } while (queryClient.isFetching() + queryClient.isMutating() > 0);
};

const press = async (name: RegExp) => {
  const { button } = await waitFor(() =>
    assertExists(
      findButtons().findLast((one) => name.test(one.name)),
      `No button ${name}`,
    ),
  );
  await act(async () => fireEvent.click(button));
  await settle();
};

const take = async (step: Step) => {
  for (const name of step.press) {
    await press(name);
  }
  for (const [label, value] of Object.entries(step.types ?? {})) {
    const field = await waitFor(() =>
      assertExists(
        findAll(`[aria-label="${label}"]`).find((one) => one.matches('input, textarea')),
      ),
    );
    await act(async () => fireEvent.change(field, { target: { value } }));
    await settle();
  }
  if (step.types) {
    await press(/^\S* *(Anvend|Godkend)$/);
  }
};

/** All that a request says, without its structure. */
const flatten = (value: object): Wishes =>
  Object.fromEntries(
    Object.entries(value).flatMap(([key, inner]) =>
      inner && typeof inner === 'object' ? Object.entries(flatten(inner)) : [[key, inner]],
    ),
  );

/** The days on which a bank works move the date: what counts is the day that the customer sees. */
const isSeenDay = (key: string, day: unknown, approval: readonly Button[]) =>
  /^(transfer|payment)Date$/.test(key) &&
  approval.some(
    ({ name }) =>
      /^ (Kalender|Dato), /.test(name) &&
      String(day)
        .split('-')
        .every((part) => name.includes(part)),
  );

const findLies = (request: object, wishes: Wishes, approval: readonly Button[]) => {
  const sent = flatten(request);
  return Object.keys({ ...sent, ...wishes })
    .filter((key) => (sent[key] || undefined) !== (wishes[key] || undefined))
    .filter((key) => !isSeenDay(key, sent[key], approval))
    .map((key) => `${key} "${sent[key]}" instead of "${wishes[key]}"`);
};

const isSwipeable = () => findAll('[data-testid="swipeToApproveHandle"]').length > 0;

/**
 * Goes back and forth in a payment, and changes its mind, in an order that the seed decides. Whenever the
 * payment can be approved, the bank hears what was chosen last, all of it, and nothing else.
 */
export const wander = async (
  { dataContext, payload, tab, wants, getSteps }: PaymentForm,
  seed: number,
) => {
  const random = new FakeData(seed);
  const requests: { action: string }[] = [];
  /** The bank takes what is saved for later, and refuses the rest: the customer can go on. */
  const answer =
    (kind: 'transfer' | 'slip') =>
    (config: { data?: string }): [number, object?] => {
      const request = JSON.parse(config.data ?? '');
      requests.push(request);
      const payment = { [kind]: request } as Parameters<typeof answerOrder>[0];
      return request.action === 'SAVE' ? [200, answerOrder(payment)] : refuse('KSOB999');
    };
  answerDialogs('Ok');
  const { send } = await openMainArea({
    dataContext,
    routines: [errorHandlerSaga, editPaymentSaga],
    prepareBank: (bank) => {
      bank.onPost(tarnTestEndpoints.CREATE_MONEY_TRANSFER).reply(answer('transfer'));
      bank.onPost(tarnTestEndpoints.CREATE_GIRO_PAYMENT).reply(answer('slip'));
    },
  });
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)));
  const isFormOpen = () =>
    waitFor(() =>
      expect(findButtons().some(({ name }) => /numKeyboard1|Gå til/.test(name))).toBe(true),
    );
  await isFormOpen();
  if (tab) {
    await press(tab);
  }

  let wishes: Wishes = wants;
  let kept: Wishes = {};
  const story = ['The customer'];
  /** `approval` is what could be pressed when it was sent. */
  const check = (action: string, approval: readonly Button[]) => {
    const amount = wishes.amount || 'more than nothing';
    const wanted = { ...wishes, ...kept, amount, action };
    const lies = findLies(assertExists(requests.at(-1)), wanted, approval);
    if (lies.length > 0) {
      throw new Error(`${story.join('\n- ')}\nand the bank hears ${lies.join(', ')}`);
    }
  };

  const saveAndReopen = async () => {
    await press(/Gem til senere$/);
    const approval = findButtons();
    await press(/^swipeToApprove\S* |^\S* *Gem$/);
    check('SAVE', approval);
    const { key } = assertExists(getOutbox().at(-1));
    await send(AppNavigationActions.closeOverlay());
    const details = await assertExists(VyxApiProvider.api).getPaymentItemDetails({
      paymentItemCombinedKey: key,
    });
    await send(EditPaymentSagaActions.editPayment(details));
    await isFormOpen();
    // The receiver is saved by then, and the texts are the payment's own.
    const { transactionNoteSender } = { ...wishes, ...kept };
    kept = { ...kept, transactionNoteSender };
    wishes = { ...wishes, receiverName: undefined, updateReceiver: false, outboxCombinedKey: key };
  };
  const steps: readonly Step[] = [
    ...getSteps(),
    {
      says: 'saves it for later, and opens it again',
      press: [/Gem til senere$/],
      does: saveAndReopen,
    },
    ...(tab
      ? [
          {
            says: 'looks at payments abroad, and comes back',
            press: [/^ *Udland$/, tab],
            startsAnew: true,
          },
        ]
      : []),
  ];
  for (let count = 0; count < STEPS; count += 1) {
    const buttons = findButtons();
    const amount = Number(wishes.amount ?? 0) * 10 + 1;
    const typeAmount: Step = {
      says: `makes it ${amount}`,
      press: [/^numKeyboard1 /],
      wants: { amount },
    };
    const choices: readonly Step[] = [...steps, ...(amount < 100_000 ? [typeAmount] : [])].filter(
      ({ press: [first], does }) =>
        buttons.some(({ name }) => first?.test(name)) && (!does || isSwipeable()),
    );
    const ways = buttons.flatMap(({ name }): Step[] =>
      /^panelHeader|^ Gå til |^ *Næste$/.test(name)
        ? [
            {
              says: `presses "${name.replace(/^\S* +/, '').trim()}"`,
              press: [new RegExp(`^${name}$`)],
            },
          ]
        : [],
    );
    const step = random.pick(
      choices.length === 0 || (ways.length > 0 && random.coin()) ? ways : choices,
    );
    const { says, wants: more, keeps, startsAnew } = assertExists(step, story.join('\n- '));
    story.push(says);
    await (step?.does?.() ?? take(step as Step));
    wishes = startsAnew ? { ...wants, amount: wishes.amount } : { ...wishes, ...more };
    kept = startsAnew ? {} : { ...kept, ...keeps };
    if (isSwipeable()) {
      story.push('approves');
      const approval = findButtons();
      const { length } = requests;
      await approve();
      await waitFor(() => expect(requests).toHaveLength(length + 1));
      // The bank has said no, and everything is still there.
      await waitFor(() => expect(isSwipeable()).toBe(true));
      check('POST', approval);
    }
  }
};
