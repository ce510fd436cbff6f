import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { resetDemo } from '~/mocks/customer/keep';
import { getAgreements } from '~/mocks/customer/paymentAgreements';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.click(button));
};

test.each([
  [undefined, null],
  [0, 0],
])('another account pays, with the same KID, notices and limit: %s', async (limit, sentLimit) => {
  const { send } = await openMainArea({ dataContext: dataContextMockNO });
  const api = assertExists(VyxApiProvider.api);
  const update = jest.spyOn(api, 'updateAvtalegiroAgreement');
  jest.spyOn(api, 'validateNorwegianAccountNumber').mockRejectedValue(new Error('No name known'));
  const read = api.getPaymentAgreementsDetails.bind(api);
  jest.spyOn(api, 'getPaymentAgreementsDetails').mockImplementation(async (payload) => {
    const { avtaleGiroAgreementDetails: details } = await read(payload);
    return { avtaleGiroAgreementDetails: { ...assertExists(details), notifications: true } };
  });
  const [paymentAgreementCombinedKey, agreement] = assertExists(
    [...getAgreements()].find(([, { text }]) => text === 'Vestklippe Forsikring'),
  );
  const customerNumber = '4071826-';
  getAgreements().set(paymentAgreementCombinedKey, {
    ...agreement,
    customerNumber,
    amountLimit: limit,
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.paymentAgreementAvtaleGiroCreateEditScene({ paymentAgreementCombinedKey }),
    ),
  );
  await screen.findByRole('button', { name: /^Kontonummer ?\d{4}\.\d\d\.\d{5}$/ });
  await press(/^Fra konto/);
  await press(/^Lønnskonto/);
  await press('Opret');
  await act(async () => dragApproveHandle(400));
  await waitFor(() => expect(update).toHaveBeenCalledTimes(1));
  expect(update).toHaveBeenCalledWith({
    paymentAgreementCombinedKey,
    debitor: expect.any(String),
    kid: customerNumber,
    ownText: 'Vestklippe Forsikrin',
    amountLimit: sentLimit,
    notifications: true,
  });
});
