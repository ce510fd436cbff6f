import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { AutoGiroCreditorDetails } from '~/api/types/paymentAgreements';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

/** The topmost of the screens that show it. */
const press = async (text: string) => {
  const [button] = (await screen.findAllByText(text)).slice(-1) as [HTMLElement];
  await waitFor(() => expect(button.closest('[aria-disabled="true"]')).toBeNull());
  await act(async () => fireEvent.click(button));
};

/** The panel beneath the form's field repeats its label. */
const openNumber = async () => {
  const [field] = (await screen.findAllByText('Bankgironummer')) as [HTMLElement];
  await act(async () => fireEvent.click(field));
};

const type = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label, { selector: 'input' });
  await act(async () => fireEvent.change(field, { target: { value: text } }));
};

const expectScene = (sceneType: SceneType) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(sceneType));

const {
  PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT: FORM,
  PAYMENT_AGREEMENT_AUTO_GIRO_BGNUMBER: BG_NUMBER,
  PAYMENT_AGREEMENT_AUTO_GIRO_PAYEE_NUMBER: PAYEE_NUMBER,
} = SceneType;

const openForm = async () => {
  const { send } = await openMainArea({
    dataContext: dataContextMockSE,
    routines: [errorHandlerSaga],
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.paymentAgreementAutoGiroCreateEditScene(),
    ),
  );
  return assertExists(VyxApiProvider.api);
};

const searchFor = async (sector: string, creditor: string) => {
  await press('Find Bankgironummer');
  await press('Branche');
  await press(sector);
  await press(creditor);
};

test('every way to a creditor ends on the form, and no payee number goes to another creditor', async () => {
  const api = await openForm();
  const create = jest.spyOn(api, 'createAutogiroAgreement');
  await press('Fra konto');
  await press('Räkningskonto');
  await expectScene(FORM);

  await openNumber();
  await searchFor('Telefoni och bredband', 'Fyrkulla Nät');
  await expectScene(PAYEE_NUMBER);
  await type('Payee number', '407182');
  await press('Godkend');
  await expectScene(FORM);
  await screen.findByText('407182');

  await openNumber();
  await type('Bankgironummer', '56120447');
  await press('Godkend');
  await expectScene(PAYEE_NUMBER);
  await type('Payee number', '33019');
  await press('Godkend');
  await expectScene(FORM);
  await screen.findByText('33019');

  await openNumber();
  await type('Bankgironummer', '');
  await searchFor('El och energi', 'Eklysa Energi');
  await expectScene(FORM);
  await screen.findByText('5550501055');
  expect(screen.queryByText('33019')).toBeNull();

  await openNumber();
  await type('Bankgironummer', '5330192');
  await screen.findByText('Ukendt Bankgironummer');
  await type('Bankgironummer', '53301928');
  await press('Godkend');
  await expectScene(FORM);

  await press('Opret');
  await act(async () => dragApproveHandle(400));
  await waitFor(() => expect(create).toHaveBeenCalledTimes(1));
  expect(create).toHaveBeenCalledWith({
    accountCombinedKey: expect.any(String),
    bgNumber: '53301928',
  });
});

test('a creditor that is found after the search was closed changes nothing', async () => {
  const api = await openForm();
  let answer: (details: AutoGiroCreditorDetails) => void = () => undefined;
  jest.spyOn(api, 'getAutogiroCreditorDetails').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await openNumber();
  await searchFor('El och energi', 'Eklysa Energi');
  await act(async () => navigationRef.goBack());
  await expectScene(BG_NUMBER);
  await act(async () =>
    answer({ name: 'Eklysa Energi', bgNumber: '5050-1055', creditorCorporateIdNumber: '' }),
  );
  await expectScene(BG_NUMBER);
  expect(screen.queryByDisplayValue('50501055')).toBeNull();
});

test('a number that the bank can’t look up is not called unknown, and no dialog disturbs the typing', async () => {
  const api = await openForm();
  jest
    .spyOn(api, 'getAutogiroCreditorDetails')
    .mockRejectedValue(new VyxApiError('Timeout', GlobalErrorCode.TIMEOUT, undefined));
  const dialogs = jest.spyOn(Dialog, 'showModal');
  await openNumber();
  await type('Bankgironummer', '53301928');
  await screen.findByText(/Der skete en fejl/);
  expect(screen.queryByText('Ukendt Bankgironummer')).toBeNull();
  expect(dialogs).not.toHaveBeenCalled();
});

const fillForm = async () => {
  await press('Fra konto');
  await press('Räkningskonto');
  await openNumber();
  await type('Bankgironummer', '5330-1928');
  await press('Godkend');
  await expectScene(FORM);
  await press('Opret');
};

test('an agreement that the bank may have made is ordered once', async () => {
  const api = await openForm();
  const create = jest
    .spyOn(api, 'createAutogiroAgreement')
    .mockRejectedValue(new VyxApiError('Timeout', GlobalErrorCode.TIMEOUT, undefined));
  const showModal = jest.spyOn(Dialog, 'showModal').mockReturnValue(new Promise(() => {}));
  await fillForm();
  await act(async () => dragApproveHandle());
  const said = expect.objectContaining({ title: 'Banken har ikke svaret endnu' });
  await waitFor(() => expect(showModal).toHaveBeenCalledWith(said));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).not.toBe(FORM));
  expect(create).toHaveBeenCalledTimes(1);
});

test('a form that the bank has refused asks before it is closed', async () => {
  const api = await openForm();
  jest.spyOn(api, 'createAutogiroAgreement').mockRejectedValue(new Error('Refused'));
  const ask = jest.spyOn(Dialog, 'showModal').mockResolvedValue({ payload: {} } as never);
  await fillForm();
  await act(async () => dragApproveHandle());
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  const [closer] = (await screen.findAllByTestId('closeOverlayButton')).slice(-1) as [HTMLElement];
  await act(async () => fireEvent.click(closer));
  expect(ask).toHaveBeenCalledTimes(2);
  await expectScene(FORM);
});

test('an agreement that needs no signature is told as made', async () => {
  const api = await openForm();
  jest.spyOn(api, 'createAutogiroAgreement').mockResolvedValue({ status: 'COMPLETED' } as never);
  await fillForm();
  await act(async () => dragApproveHandle());
  await screen.findByText('Gennemført');
});
