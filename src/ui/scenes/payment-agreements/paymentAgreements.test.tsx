import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { PaymentAgreementType } from '~/api/types/enums';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { closeOverlayButtonId } from '~/core/functionalTestIds';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { resetDemo } from '~/mocks/customer/keep';
import { changeAgreement, getAgreements } from '~/mocks/customer/paymentAgreements';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { money } from '~/mocks/stubs/kit/amounts';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { sortPaymentAgreementItems } from './internal/paymentAgreementItems';

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

const transfer = (key: string, nextPaymentDate: string | undefined, value: number) =>
  ({
    paymentAgreementCombinedKey: key,
    type: PaymentAgreementType.RECURRING_TRANSFER,
    recurringTransfer: { nextPaymentDate, amount: money(value, 'DKK') },
  }) as PaymentAgreement;

test('agreements come in the order of their next payments', () => {
  const sorted = sortPaymentAgreementItems([
    transfer('undated, more', undefined, 10),
    transfer('undated, less', undefined, -50),
    transfer('later', '2026-03-01', 1),
    transfer('sooner, more', '2026-01-15T00:00:00Z', 200),
    transfer('sooner, less', '2026-01-15', 100),
  ]);
  expect(sorted.map(({ paymentAgreementCombinedKey }) => paymentAgreementCombinedKey)).toEqual([
    'sooner, less',
    'sooner, more',
    'later',
    'undated, less',
    'undated, more',
  ]);
});

test('a recurring transfer without an own text is known by the account that it pays', async () => {
  const { send } = await openMainArea();
  jest.spyOn(assertExists(VyxApiProvider.api), 'listPaymentAgreements').mockResolvedValue({
    paymentsAgreements: [
      {
        paymentAgreementCombinedKey: '7',
        type: PaymentAgreementType.RECURRING_TRANSFER,
        recurringTransfer: {
          agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
          creditor: { clearingNumber: '9570', accountNumber: '1234567' },
          permissions: ['View'],
        },
      },
    ],
  } as never);
  await send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await send(AppNavigationActions.navigateRequest(SceneProcedures.paymentReccuringTransferScene()));
  expect(await screen.findByText('9570 0001234567')).toBeTruthy();
});

test('a recurring transfer whose change is saved closes without a question, though it is read anew', async () => {
  const { send } = await openMainArea();
  const [paymentAgreementCombinedKey] = assertExists(
    [...getAgreements()].find(([, { text }]) => text === getDemoCustomer().texts.rent),
  );
  jest
    .spyOn(assertExists(VyxApiProvider.api), 'updateRecurringTransfer')
    .mockImplementation(async () => {
      changeAgreement(paymentAgreementCombinedKey, { amount: 4321 });
      return { status: 'COMPLETED' } as never;
    });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.recurringTransferCreateScene({ paymentAgreementCombinedKey }),
    ),
  );
  const press = async (name: string | RegExp) =>
    fireEvent.click(await screen.findByRole('button', { name }));
  await screen.findByRole('button', { name: /^Modtagers konto.*\d/ });
  await press(/^Fra konto/);
  await press(/^Madkonto/);
  await press('Gem ændringer');
  await act(async () => dragApproveHandle());
  await screen.findByText('Dine ændringer er gemt');
  await screen.findByText(/4\.321/);
  fireEvent.click(screen.getByTestId(closeOverlayButtonId));
  await waitFor(() => expect(screen.queryByText('Dine ændringer er gemt')).toBeNull());
});

const MENU = /^Betalingsservice, /;

test('an agreement is deleted once the customer has said so', async () => {
  const { send } = await openMainArea();
  const deletion = jest.spyOn(assertExists(VyxApiProvider.api), 'deleteBsAgreement');
  jest
    .spyOn(Dialog, 'showActionSheet')
    .mockImplementation(
      async ({ actions }) =>
        ({ payload: { actionId: actions.find(({ title }) => title === 'Slet')?.id } }) as never,
    );
  const answer = jest.spyOn(Dialog, 'showModal');
  await send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await send(AppNavigationActions.navigateRequest(SceneProcedures.paymentAgreementListScene()));
  const openMenu = async () =>
    fireEvent.click((await screen.findAllByRole('button', { name: MENU }))[0] as HTMLElement);

  answer.mockResolvedValueOnce({ payload: { buttonId: ModalButtonId.CANCEL } } as never);
  await openMenu();
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(1));
  expect(deletion).not.toHaveBeenCalled();

  // The bank takes its time: the agreements stay until they are listed anew.
  const list = jest.spyOn(assertExists(VyxApiProvider.api), 'listPaymentAgreements');
  list.mockReturnValue(new Promise(() => {}));
  deletion.mockResolvedValue({ status: 'COMPLETED' } as never);
  answer.mockResolvedValueOnce({ payload: { buttonId: ModalButtonId.ACCEPT } } as never);
  await openMenu();
  await waitFor(() => expect(deletion).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(list).toHaveBeenCalled());
  await screen.findAllByRole('button', { name: MENU });
});
