import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { isSwipeable, press, type Step, type Walk, type WalkedForm } from '~/app/testing/wander';
import { assertExists } from '~/base/assertExists';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { answerOrder } from '~/mocks/backend/paymentReplies';
import type { EndpointKey } from '~/mocks/backend/tarnTestEndpoints';
import { getOutbox } from '~/mocks/customer/outbox';
import { EditPaymentSagaActions } from '~/ui/scenes/payments/shared/EditPaymentSagaActions';
import editPaymentSaga from '~/ui/scenes/payments/shared/editPaymentSaga';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

type Options = Pick<WalkedForm, 'seed' | 'dataContext' | 'wants' | 'getSteps'> & {
  /** Among the kinds of payments that the customer can choose from. */
  readonly tab?: RegExp;
  readonly payload?: PaymentPayload;
};

const kinds: Partial<Record<EndpointKey, string>> = {
  CREATE_MONEY_TRANSFER: 'transfer',
  CREATE_GIRO_PAYMENT: 'slip',
  CREATE_FOREIGN_TRANSFER: 'abroad',
};

const typeAmount = ({ wishes }: Walk): readonly Step[] => {
  const amount = (Number(wishes.amount) || 0) * 10 + 1;
  // Beyond that, the bank wouldn't take it.
  return amount < 20_000
    ? [
        {
          says: `makes it ${amount}`,
          press: [/^numKeyboard1 /],
          wants: { amount },
          staysOpen: true,
        },
      ]
    : [];
};

const saveAndReopen = (walk: Walk): Step => ({
  says: 'saves it for later, and opens it again',
  press: [/Gem til senere *$/],
  does: async () => {
    await press(/Gem til senere *$/);
    await walk.submit(() => press(/^swipeToApprove\S* |^\S* *Gem$/), { action: 'SAVE' });
    const { key } = assertExists(getOutbox().at(-1));
    await walk.send(AppNavigationActions.closeOverlay());
    const details = await assertExists(VyxApiProvider.api).getPaymentItemDetails({
      paymentItemCombinedKey: key,
    });
    await walk.send(EditPaymentSagaActions.editPayment(details));
    await walk.waitForForm();
    // The texts are the payment's own by then.
    const { transactionNoteSender } = { ...walk.wishes, ...walk.kept };
    walk.kept = { ...walk.kept, transactionNoteSender };
    walk.wishes = {
      ...walk.wishes,
      // The receiver is saved by now. Only payments abroad keep the name for it.
      ...(!('debitor' in walk.wishes) && { receiverName: undefined, updateReceiver: false }),
      outboxCombinedKey: key,
    };
  },
});

/** A form of the payment scene: all that they have in common is done beside the given steps. */
export const paymentForm = ({ tab, payload, wants, getSteps, ...form }: Options): WalkedForm => {
  const lookElsewhere = (walk: Walk, tab: RegExp): Step => ({
    says: 'looks at another kind of payment, and comes back',
    press: [tab],
    does: async () => {
      await press(tab.test('Udland') ? /^ *Overfør$/ : /^ *Udland$/);
      await press(tab);
      // Nothing but the amount stays.
      walk.wishes = { ...wants, amount: walk.wishes.amount };
      walk.kept = {};
    },
  });
  return {
    ...form,
    wants,
    open: AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)),
    begin: tab && [tab],
    endpoints: Object.keys(kinds) as EndpointKey[],
    // What is saved for later is taken.
    answer: (request, endpoint) =>
      request.action === 'SAVE'
        ? answerOrder({ [kinds[endpoint] ?? '']: request } as never)
        : undefined,
    routines: [editPaymentSaga],
    getSteps: (walk) => [
      ...getSteps(walk),
      ...(isSwipeable() ? [saveAndReopen(walk)] : []),
      ...(tab ? [lookElsewhere(walk, tab)] : []),
      ...typeAmount(walk),
    ],
  };
};
