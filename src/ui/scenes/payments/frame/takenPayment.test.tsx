import { screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { approve, openPayment } from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

const payload = {
  type: PaymentTransferType.DOMESTIC,
  values: {
    amount: 100,
    accountFrom: 'x',
    accountNumber: '42',
    clearingNumber: '6690',
    transactionNoteSender: 'Rent',
  },
};
const operation = { uri: '1', permissions: ['Approve'], status: 'WAITING_FOR_SIGNING' };
const taken = { bundleOperationsToApprove: [operation], outboxCombinedKey: '1' };

test.each([
  ['its signing bundle is refused', 'CREATE_SIGNING_BUNDLE', taken, 'Information'],
  ['the page to sign on is refused', 'INIT_SIGN', taken, 'Information'],
  ['a server on the way sends a page', undefined, '<html>', 'Banken har ikke svaret endnu'],
  [
    'a server on the way sends an error',
    undefined,
    { code: 'EB0' },
    'Banken har ikke svaret endnu',
  ],
] as const)(
  'a payment is neither done nor sent again when %s',
  async (_, endpoint, answer, title) => {
    const requests = await openPayment({
      payload,
      replies: [[200, answer as object]],
      answer: 'Ok',
      prepareOtherReplies: (bank) =>
        endpoint && bank.onPost(tarnTestEndpoints[endpoint]).reply(503),
    });
    await screen.findByText('Rent');
    await approve();
    const said = expect.objectContaining({ title });
    await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledWith(said));
    await waitFor(() => expect(screen.queryByTestId('swipeToApproveHandle')).toBeNull());
    expect(requests).toHaveLength(1);
  },
);

test('a payment that somebody else still has to sign is told so', async () => {
  const { signingScene } = MutedSceneProcedures;
  jest.spyOn(MutedSceneProcedures, 'signingScene').mockImplementation((scene) => {
    scene.resolve();
    return signingScene(scene);
  });
  const executionResult = { status: 'WAITING_FOR_2ND_SIGNING' };
  await openPayment({
    payload,
    replies: [[200, taken]],
    prepareOtherReplies: (bank) =>
      bank
        .onGet(templatePathToRegex(tarnTestEndpoints.GET_SIGNING_BUNDLE_RECEIPT))
        .reply(200, { items: [{ isSuccess: true, type: 'moneytransfer', executionResult }] }),
  });
  await screen.findByText('Rent');
  await approve();
  await screen.findAllByText('Afventer anden signering');
});
