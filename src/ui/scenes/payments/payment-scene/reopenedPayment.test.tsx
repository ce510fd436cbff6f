import { act, screen, waitFor } from '@testing-library/react';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { openMainArea } from '~/app/testing/openMainArea';
import { sleep } from '~/base/helpers/sleep';
import { closeOverlayButtonId } from '~/core/functionalTestIds';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { approve, chooseAccount, done } from '~/ui/scenes/payments/testing/openPayment';

test('an invoice that opens while another is open is paid with its own amount', async () => {
  const requests: object[] = [];
  const { send } = await openMainArea({
    dataContext: dataContextMockNO,
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.CREATE_GIRO_PAYMENT).reply(({ data }) => {
        requests.push(JSON.parse(data));
        return done;
      }),
  });
  const invoices = [
    { amount: 100, giroNumberNO: '97102041171' },
    { amount: 250, giroNumberNO: '97102061350' },
  ];
  for (const invoice of invoices) {
    const payload = {
      type: PaymentTransferType.EFAKTURA_NO,
      values: { ...invoice, transferDate: getBankDay() },
    };
    await send(
      AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)),
    );
    await screen.findAllByTestId('AccountFrom-accountListTarnOption-0');
  }
  await chooseAccount('AccountFrom-accountListTarnOption-0');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ amount: 250, giroData: { giroNumber: '97102061350' } });
});

test('an empty payment that is opened twice can be closed', async () => {
  const { send } = await openMainArea();
  const open = () =>
    send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene()));
  const isCloserShown = () =>
    waitFor(() =>
      expect(screen.getByTestId(closeOverlayButtonId).closest('[aria-hidden="true"]')).toBeNull(),
    );
  await open();
  await isCloserShown();
  await open();
  await act(() => sleep(200));
  await isCloserShown();
});
