import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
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
  const findRequest = () =>
    actions.find(
      (action) => 'config' in action && Object(action.config).sceneType === SceneType.PAYMENT_V2,
    );
  await waitFor(() => expect(findRequest()).toBeDefined());
  expect(Object(findRequest()).config.payload).toEqual(payload && expect.objectContaining(payload));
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
