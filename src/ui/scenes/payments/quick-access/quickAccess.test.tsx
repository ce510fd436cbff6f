import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { Action } from 'redux';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { QuickAccessOverlayActions } from '~/core/appStatus/quickAccessOverlayReducer';
import { quickAccessButtonId } from '~/core/functionalTestIds';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { TransactionDescriptorActions } from '~/ui/scenes/transactions/shared/transactionDescriptorReducer';

const [agreement] = MOCK_AGREEMENTS;

const createAccount = (accountCombinedKey: string, debitAllowed: boolean) => {
  const account = accountStub({ accountCombinedKey, agreementCombinedKey: agreement });
  return { ...account, accountPermissions: { ...account.accountPermissions, debitAllowed } };
};
const accountList = [createAccount('salary', true), createAccount('pension', false)];

afterEach(cleanup);

const findRequest = (actions: readonly Action[]) =>
  actions.find(
    (action) => 'config' in action && Object(action.config).sceneType === SceneType.PAYMENT_V2,
  );

test.each([
  ['salary', { values: { accountFrom: 'salary' }, currentIndexAfterNextButtonPress: 2 }],
  ['pension', undefined],
  [undefined, undefined],
])('a payment while the customer looks at the account %s', async (account, payload) => {
  const { actions, send } = await openMainArea({
    prepareBank: (adapter) =>
      adapter
        .onPost(tarnTestEndpoints.ACCOUNTS)
        .reply(({ data }) => [200, { accountList: data.includes(agreement) ? accountList : [] }]),
  });
  if (account) {
    await send(TransactionDescriptorActions.setFocusAccount(account));
  }
  fireEvent.click(await screen.findByTestId(quickAccessButtonId));
  await waitFor(() => expect(findRequest(actions)).toBeDefined());
  expect(Object(findRequest(actions)).config.payload).toEqual(
    payload && expect.objectContaining(payload),
  );
});

test('the payment opens at once, also while the balances are read anew', async () => {
  const { actions, send } = await openMainArea();
  const api = assertExists(VyxApiProvider.api);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  jest.spyOn(api, 'listCustomerAccounts').mockReturnValue(new Promise(() => {}));
  await send(TransactionDescriptorActions.setFocusAccount('salary'));
  // As after every payment.
  void queryClient.invalidateQueries();
  fireEvent.click(await screen.findByTestId(quickAccessButtonId));
  await waitFor(() => expect(findRequest(actions)).toBeDefined());
});

test('no screen can bring the button back where the bank offers no payments', async () => {
  const { send } = await openMainArea({
    dataContext: {
      ...dataContextMockDK,
      features: dataContextMockDK.features.filter(({ name }) => name !== 'Payments'),
    },
  });
  await send(QuickAccessOverlayActions.show());
  expect(screen.queryByTestId(quickAccessButtonId)).toBeNull();
});
