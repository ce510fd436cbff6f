import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import type { DataContext } from '~/content/dataContext/DataContext';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

type Reply = [status: number, body?: object];

/** Nothing has to be signed. */
export const done: Reply = [200, { bundleOperationsToApprove: [], outboxCombinedKey: '1' }];
export const refuse = (subCode: string): Reply => [
  400,
  { code: 'EB00999', extensions: { subCode } },
];

type Options = {
  payload?: PaymentPayload;
  /** What the bank answers to the payments, in this order. */
  replies?: Reply[];
  answer?: string;
  /** The Danish demo's if nothing is said. */
  dataContext?: DataContext;
  /** What the bank answers beside that. */
  prepareOtherReplies?: (bank: MockAdapter) => void;
};

/** Opens the payment scene, and gives the payments that reach the bank. */
export const openPayment = async ({
  payload,
  replies = [done],
  answer,
  dataContext,
  prepareOtherReplies,
}: Options = {}) => {
  const requests: Record<string, unknown>[] = [];
  const reply = ({ data }: { data?: string }) => {
    requests.push(JSON.parse(data ?? ''));
    return replies[requests.length - 1] as Reply;
  };
  answerDialogs(answer);
  const prepareBank = (bank: MockAdapter) => {
    prepareOtherReplies?.(bank);
    bank.onPost(tarnTestEndpoints.CREATE_MONEY_TRANSFER).reply(reply);
    bank.onPost(tarnTestEndpoints.CREATE_GIRO_PAYMENT).reply(reply);
    bank.onPost(tarnTestEndpoints.CREATE_FOREIGN_TRANSFER).reply(reply);
    bank.onPatch(tarnTestEndpoints.UPDATE_FUTURE_FOREIGN_PAYMENT).reply(reply);
    bank.onPost(tarnTestEndpoints.CREATE_AVTALE_GIRO_AGREEMENT).reply(reply);
    bank.onPatch(tarnTestEndpoints.EDIT_FUTURE_MONEY_TRANSFER).reply(reply);
    bank.onPatch(tarnTestEndpoints.EDIT_FUTURE_GIRO_PAYMENT).reply(reply);
  };
  const { send } = await openMainArea({ dataContext, prepareBank, routines: [errorHandlerSaga] });
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)));
  await screen.findAllByText('Næste');
  return requests;
};

export const press = async (name: string) => {
  const [text] = await screen.findAllByText(name);
  await act(async () => fireEvent.click(text as HTMLElement));
  // A second press in the same frame would be ignored.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
};

/** On the screen that was opened last. By its text: to work out the names of all buttons takes seconds. */
export const getButton = (title: string | RegExp) =>
  screen
    .getAllByText(title)
    .flatMap((text) => text.closest<HTMLElement>('[role="button"]') ?? [])
    .at(-1) as HTMLElement;

export const flipSwitch = async (label: string | RegExp) => {
  const [first] = await screen.findAllByLabelText(label, { selector: '[role="switch"]' });
  await act(async () => fireEvent.click(first as HTMLElement));
};

export const chooseAccount = async (testId: string) => {
  const [account] = await screen.findAllByTestId(testId);
  await act(async () => fireEvent.click(account as HTMLElement));
};

export const approve = () => act(async () => dragApproveHandle());

/** Into the field of the screen that was opened last. */
export const type = async (text: string) => {
  const input = (await screen.findAllByRole('textbox')).at(-1) as HTMLElement;
  await act(async () => fireEvent.change(input, { target: { value: text } }));
};
/** Hands over what was typed there. */
export const apply = async () => {
  const button = getButton(/^(Anvend|Godkend)$/);
  await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull());
  await act(async () => fireEvent.click(button));
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
};
