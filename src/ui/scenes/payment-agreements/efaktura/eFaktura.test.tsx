import { fireEvent, screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B } from '~/mocks/stubs/agreements/mockAgreements';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

const openAgreements = async () => {
  const { send } = await openMainArea({ dataContext: dataContextMockNO });
  await send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await send(AppNavigationActions.navigateRequest(SceneProcedures.eFakturaAgreementsListScene()));
  return send;
};

const findSwitch = (name: string) => screen.findByLabelText(name, { selector: '[role="switch"]' });
const isOn = (element: HTMLElement) => element.getAttribute('aria-checked') === 'true';
const answerModal = (buttonId: ModalButtonId) =>
  jest.spyOn(Dialog, 'showModal').mockResolvedValueOnce({ payload: { buttonId } } as never);
const choose = (actionId: string) =>
  jest.spyOn(Dialog, 'showActionSheet').mockResolvedValueOnce({ payload: { actionId } } as never);

test('a creditor is blocked once the customer has confirmed it, and stays so only if the bank agrees', async () => {
  await openAgreements();
  let refuse = (_error: Error) => {};
  const block = jest.spyOn(assertExists(VyxApiProvider.api), 'eInvoiceCreditorBlock');
  block.mockReturnValueOnce(
    new Promise((_, reject) => {
      refuse = reject;
    }),
  );
  const creditor = await findSwitch('Eikelys Kraft');
  expect(isOn(creditor)).toBe(true);

  const modal = answerModal(ModalButtonId.CANCEL);
  fireEvent.click(creditor);
  await waitFor(() => expect(modal).toHaveBeenCalledTimes(1));
  expect(isOn(creditor)).toBe(true);
  expect(block).not.toHaveBeenCalled();

  answerModal(ModalButtonId.ACCEPT);
  fireEvent.click(creditor);
  await waitFor(() => expect(isOn(creditor)).toBe(false));
  await waitFor(() => expect(block).toHaveBeenCalledTimes(1));
  // Nor can the list be read now.
  jest
    .spyOn(assertExists(VyxApiProvider.api), 'listEinvoiceCreditors')
    .mockRejectedValueOnce(new Error('Refused'));
  refuse(new Error('Refused'));
  await waitFor(() => expect(isOn(creditor)).toBe(true));

  answerModal(ModalButtonId.ACCEPT);
  fireEvent.click(await findSwitch('Trim og Puls'));
  await waitFor(async () => expect(isOn(await findSwitch('Trim og Puls'))).toBe(true));
});

test('new contact details show in the list, an emptied number too', async () => {
  await openAgreements();
  await screen.findByText('40123456');
  choose('EDIT');
  fireEvent.click(screen.getByLabelText(/^Velg, /));
  const address = await screen.findByLabelText(/E-postadresse/);
  const submit = screen.getByRole('button', { name: 'Lagre' });
  fireEvent.change(address, { target: { value: '' } });
  await waitFor(() => expect(submit).toHaveProperty('disabled', true));
  fireEvent.change(address, { target: { value: 'ingrid@example.com' } });
  fireEvent.change(screen.getByLabelText(/Mobilnummer/), { target: { value: '' } });
  fireEvent.click(submit);
  await waitFor(() => expect(screen.queryByLabelText(/E-postadresse/)).toBeNull());
  await screen.findByText('ingrid@example.com');
  expect(screen.queryByText('40123456')).toBeNull();
});

test('contact details are changed from what the bank has now, not from what the list shows', async () => {
  const send = await openAgreements();
  await screen.findByText('40123456');
  choose('EDIT');
  fireEvent.click(screen.getByLabelText(/^Velg, /));
  fireEvent.change(await screen.findByLabelText(/E-postadresse/), {
    target: { value: 'ingrid@example.com' },
  });
  const read = jest.spyOn(assertExists(VyxApiProvider.api), 'listEinvoiceAgreements');
  read.mockReturnValue(new Promise(() => {}));
  fireEvent.click(screen.getByRole('button', { name: 'Lagre' }));
  await waitFor(() => expect(screen.queryByLabelText(/E-postadresse/)).toBeNull());
  read.mockImplementation(
    async ({ agreements }) =>
      ({
        agreements: agreements.map((agreementCombinedKey) => ({
          agreementCombinedKey,
          receiver: { emailAddress: 'ida@example.com' },
        })),
      }) as never,
  );
  await send(AppNavigationActions.closeOverlay());
  choose('EDIT');
  fireEvent.click(await screen.findByLabelText(/^Velg, /));
  expect(await screen.findByLabelText(/E-postadresse/)).toHaveProperty('value', 'ida@example.com');
});

test('an agreement is signed up with contact details, ended, and started again without them', async () => {
  await openAgreements();
  const create = jest.spyOn(assertExists(VyxApiProvider.api), 'createEinvoiceAgreement');
  fireEvent.click((await screen.findAllByRole('button', { name: 'Aktiver' }))[0] as HTMLElement);
  fireEvent.change(await screen.findByLabelText(/E-postadresse/), {
    target: { value: 'sverre@example.com' },
  });
  fireEvent.click(screen.getByRole('button', { name: 'Aktiver Alltid eFaktura' }));
  await screen.findByText('sverre@example.com');
  await screen.findByText('Alltid eFaktura er aktivert');
  expect(create.mock.calls[0]?.[0]).toEqual({
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
    emailAddress: 'sverre@example.com',
  });

  choose('DEACTIVATE');
  answerModal(ModalButtonId.ACCEPT);
  fireEvent.click(screen.getByLabelText('Velg, sverre@example.com'));
  await waitFor(() => expect(screen.queryByText('sverre@example.com')).toBeNull());
  fireEvent.click((await screen.findAllByRole('button', { name: 'Aktiver' }))[0] as HTMLElement);
  await screen.findByText('sverre@example.com');
});
