import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

const openSlip = async (values: Record<string, unknown>) => {
  const requests: unknown[] = [];
  const { send } = await openMainArea({
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.CREATE_GIRO_PAYMENT).reply(({ data }) => {
        requests.push(JSON.parse(data));
        return [200, { bundleOperationsToApprove: [], outboxCombinedKey: '1' }];
      }),
  });
  const payload = { type: PaymentTransferType.PAYMENT_SLIP, values };
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)));
  return requests;
};

const press = async (text: string, index = 0) => {
  const elements = await screen.findAllByText(text);
  await act(async () => fireEvent.click(elements.at(index) as HTMLElement));
  // A second press in the same frame would be ignored.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
};
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const approve = () => act(async () => dragApproveHandle());

test('a slip is typed and paid; its receiver is named by the bank', async () => {
  const requests = await openSlip({ amount: 99.5, accountFrom: 'salary' });
  await press('‹');
  await screen.findByLabelText('Debitor');
  type('Debitor', '000000040718263');
  type('Giro number', '87104226');
  // Besides the saved one.
  await waitFor(() => expect(screen.getAllByText('Egelys Energi')).toHaveLength(2));
  await press('Anvend', -1);
  await screen.findByText('Til Egelys Energi');
  await approve();

  await waitFor(() =>
    expect(requests).toMatchObject([
      {
        accountCombinedKey: 'salary',
        amount: 99.5,
        giroData: { giroNumber: '87104226', giroType: '71', ocr: '000000040718263' },
        transactionNoteSender: 'Til Egelys Energi',
      },
    ]),
  );
});

const sender = {
  giroDkName: 'Asta Holm',
  giroDkAddressLine1: 'Elmevej 4',
  giroDkPostalCode: '4300',
  giroDkCity: 'Holbæk',
};

test.each([
  ['is paid', sender, 1],
  ['is not paid without the town', { ...sender, giroDkCity: undefined }, 0],
])('a slip that says who pays %s', async (_, values, count) => {
  const requests = await openSlip({
    amount: 99.5,
    accountFrom: 'salary',
    giroType: '73',
    creditor: '83220917',
    giroDkNoteReceiver: 'Kunde 40718',
    ...values,
  });
  await screen.findByText('Information');
  await approve();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(requests).toHaveLength(count);
});
