import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import type { ExternalInputPayload } from '../shared/receiver-input/ExternalInputPayload';
import { getButton } from '../testing/openPayment';

const FIRST = '12345678901';
const SECOND = '10987654321';
const checked = { name: 'Kari Nordmann', isValid: true, isKidRequired: true, isKidSupported: true };

const open = async (
  payload: ExternalInputPayload,
  dataContext = dataContextMockNO,
  check: (accountNumber: string) => [number, object?] = () => [200, checked],
) => {
  const onSubmit = jest.fn();
  const app = await openMainArea({
    dataContext,
    prepareBank: (bank) =>
      bank
        .onPost(tarnTestEndpoints.VALIDATE_ACCOUNT_NUMBER)
        .reply(({ data }) => check(JSON.parse(data).accountNumber)),
  });
  await app.send(
    AppNavigationActions.navigateRequest(
      MutedSceneProcedures.panelButtonSharedDomesticExternalInputScene({ ...payload, onSubmit }),
    ),
  );
  return { onSubmit };
};

const enter = (field: string, value: string) =>
  fireEvent.change(screen.getByLabelText(field), { target: { value } });
const submitButton = () => getButton('Anvend');
const isEnabled = () => submitButton().getAttribute('aria-disabled') !== 'true';

test('a Norwegian account counts only as the bank has confirmed this very number', async () => {
  const { onSubmit } = await open(
    { accountNumber: FIRST, validateAccountNumberResult: checked },
    dataContextMockNO,
    (accountNumber) => (accountNumber === SECOND ? [500] : [200, checked]),
  );
  await screen.findByText('Kari Nordmann');
  expect(isEnabled()).toBe(true);

  enter('Skriv modtaker', SECOND);
  await waitFor(() => expect(screen.queryByText('Kari Nordmann')).toBeNull());
  expect(isEnabled()).toBe(false);

  enter('Skriv modtaker', '1234.56.78901');
  await screen.findByText('Kari Nordmann');
  await waitFor(() => expect(isEnabled()).toBe(true));
  fireEvent.click(submitButton());
  await waitFor(() =>
    expect(onSubmit).toHaveBeenCalledWith({
      accountNumber: FIRST,
      accountNumberInformationName: 'Kari Nordmann',
      validateAccountNumberResult: checked,
    }),
  );
  await waitFor(() => expect(screen.queryByLabelText('Skriv modtaker')).toBeNull());
});

test.each([
  ['a payment to come keeps its KID', { editFuturePaymentMode: true }, checked],
  ['the account does not exist', {}, { ...checked, isValid: false }],
])('an account is refused: %s', async (_, payload, answer) => {
  await open(payload, dataContextMockNO, () => [200, answer]);
  enter('Skriv modtaker', FIRST);
  await screen.findByText('Ugyldigt kontonummer');
  expect(isEnabled()).toBe(false);
});

test('a typed receiver has a name only while they are to be saved', async () => {
  const account = { clearingNumber: '1234', accountNumber: '5678901234' };
  const { onSubmit } = await open({ ...account, name: 'Anna' }, dataContextMockDK);
  expect(screen.getByLabelText('Navn')).toHaveProperty('value', 'Anna');
  fireEvent.click(screen.getByRole('switch'));
  await waitFor(() => expect(screen.queryByLabelText('Navn')).toBeNull());
  fireEvent.click(submitButton());
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(account));
});

test('after another clearing number the account is typed anew, also by who presses the Tab key', async () => {
  await open({ clearingNumber: '1234', accountNumber: '56789' }, dataContextMockDK);
  const account = screen.getByLabelText<HTMLInputElement>('Kontonr.');
  const getSelected = () =>
    account.value.slice(Number(account.selectionStart), Number(account.selectionEnd));

  enter('Reg nr.', '4321');
  expect(getSelected()).toBe('56789');
  expect(fireEvent.keyDown(account, { key: 'Tab' })).toBe(false);
  expect(fireEvent.keyDown(account, { key: 'Tab' })).toBe(true);

  act(() => account.blur());
  enter('Reg nr.', '4321 777');
  expect(account.value).toBe('777');
  expect(getSelected()).toBe('');
});

test('a clearing number is unknown only when the bank has said so', async () => {
  const replies: Record<string, [number, object?]> = {
    1111: [200, { getBankNameResponse: { bankInformation: { bankName: 'Fjordbanken' } } }],
    2222: [404, { code: 'EB00404' }],
    3333: [504],
    4444: [200, { getBankNameResponse: {} }],
  };
  const { send } = await openMainArea({
    dataContext: dataContextMockDK,
    prepareBank: (bank) =>
      bank
        .onPost(tarnTestEndpoints.GET_BANK_NAME)
        .reply(({ data }) => replies[JSON.parse(data).getBankNameRequest.clearingNumber] ?? [500]),
  });
  await send(
    AppNavigationActions.navigateRequest(
      MutedSceneProcedures.panelButtonSharedDomesticExternalInputScene({ onSubmit: jest.fn() }),
    ),
  );
  const isRefused = () => screen.queryByText('Registreringsnummeret findes ikke') !== null;

  enter('Reg nr.', '1111');
  expect(document.activeElement).toBe(screen.getByLabelText('Kontonr.'));
  await screen.findByText('Fjordbanken');
  enter('Reg nr.', '3333');
  await waitFor(() => expect(screen.queryByText('Fjordbanken')).toBeNull());
  expect(isRefused()).toBe(false);
  for (const unknownNumber of ['2222', '4444']) {
    enter('Reg nr.', unknownNumber);
    await waitFor(() => expect(isRefused()).toBe(true));
    enter('Reg nr.', '');
    expect(isRefused()).toBe(false);
  }
});
