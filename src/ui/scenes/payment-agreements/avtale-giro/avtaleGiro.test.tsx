import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { AvtaleGiroAgreementDetails } from '~/api/types/paymentAgreements';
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

/** Opens an agreement that has these terms, and chooses another account for it. */
const changeAccount = async (terms: Partial<AvtaleGiroAgreementDetails>) => {
  const { send } = await openMainArea({ dataContext: dataContextMockNO });
  const api = assertExists(VyxApiProvider.api);
  jest.spyOn(api, 'validateNorwegianAccountNumber').mockRejectedValue(new Error('No name known'));
  const read = api.getPaymentAgreementsDetails.bind(api);
  jest.spyOn(api, 'getPaymentAgreementsDetails').mockImplementation(async (payload) => {
    const { avtaleGiroAgreementDetails: details } = await read(payload);
    return { avtaleGiroAgreementDetails: { ...assertExists(details), ...terms } };
  });
  const [paymentAgreementCombinedKey] = assertExists(
    [...getAgreements()].find(([, { text }]) => text === 'Vestklippe Forsikring'),
  );
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.paymentAgreementAvtaleGiroCreateEditScene({ paymentAgreementCombinedKey }),
    ),
  );
  await screen.findByRole('button', { name: /^Kontonummer ?\d{4}\.\d\d\.\d{5}$/ });
  await press(/^Fra konto/);
  await press(/^Lønnskonto/);
  return { api, paymentAgreementCombinedKey };
};

test.each([
  [undefined, null],
  [0, 0],
])('another account pays, with the same KID, notices and limit: %s', async (limit, sentLimit) => {
  const kid = '4071826-';
  const { api, paymentAgreementCombinedKey } = await changeAccount({
    kid,
    notifications: true,
    amountLimit: limit,
  });
  const update = jest.spyOn(api, 'updateAvtalegiroAgreement');
  await press('Opret');
  await act(async () => dragApproveHandle(400));
  await waitFor(() => expect(update).toHaveBeenCalledTimes(1));
  expect(update).toHaveBeenCalledWith({
    paymentAgreementCombinedKey,
    debitor: expect.any(String),
    kid,
    ownText: 'Vestklippe Forsikrin',
    amountLimit: sentLimit,
    notifications: true,
  });
});

test('an agreement whose KID the bank leaves out is not updated with an empty one', async () => {
  await changeAccount({ kid: undefined });
  const submit = await screen.findByRole('button', { name: 'Opret' });
  expect(submit.getAttribute('aria-disabled')).toBe('true');
});
