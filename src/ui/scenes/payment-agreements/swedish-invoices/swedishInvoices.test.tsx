import { fireEvent, screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

const openInvoices = async () => {
  const { send } = await openMainArea({ dataContext: dataContextMockSE });
  await send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await send(AppNavigationActions.navigateRequest(SceneProcedures.eFakturaSEAgreementsListScene()));
  return send;
};

test('a creditor is told to send no more e-invoices once the customer has said so', async () => {
  await openInvoices();
  const getCreditors = () => screen.findAllByLabelText(/^Deaktiver, /);
  const answer = jest.spyOn(Dialog, 'showModal');
  const before = (await getCreditors()).length;

  answer.mockResolvedValueOnce({ payload: { buttonId: ModalButtonId.CANCEL } } as never);
  fireEvent.click((await getCreditors())[0] as HTMLElement);
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(1));
  expect(await getCreditors()).toHaveLength(before);

  answer.mockResolvedValueOnce({ payload: { buttonId: ModalButtonId.ACCEPT } } as never);
  fireEvent.click((await getCreditors())[0] as HTMLElement);
  expect(await screen.findByText('Agreement is being cancelled')).toBeTruthy();
  expect(await getCreditors()).toHaveLength(before - 1);
});

const expectScene = (sceneType: SceneType) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(sceneType));

test('the header leads to more creditors, and a confirmation takes the place of ended e-invoices', async () => {
  await openInvoices();
  fireEvent.click(await screen.findByLabelText('Tilføj virksomhed'));
  await expectScene(SceneType.E_FAKTURA_SE_ADD_CREDITOR);
  navigationRef.goBack();
  await expectScene(SceneType.EFAKTURA_SE_AGREEMENTS_LIST);

  jest
    .spyOn(assertExists(VyxApiProvider.api), 'removeEInvoiceSeAgreement')
    .mockResolvedValue({ status: 'COMPLETED' } as never);
  jest.spyOn(Dialog, 'showActionSheet').mockResolvedValue({ payload: { actionId: 0 } } as never);
  jest
    .spyOn(Dialog, 'showModal')
    .mockResolvedValue({ payload: { buttonId: ModalButtonId.ACCEPT } } as never);
  fireEvent.click(await screen.findByLabelText(/^Vælg/));
  await expectScene(SceneType.CONFIRMATION);
  navigationRef.goBack();
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.name).not.toBe(SceneType.CONFIRMATION),
  );
  expect(navigationRef.getCurrentRoute()?.name).not.toBe(SceneType.EFAKTURA_SE_AGREEMENTS_LIST);
});

test('what a link opens over a creditor’s page stays open, and the list is still the way back', async () => {
  const send = await openInvoices();
  fireEvent.click(await screen.findByLabelText('Tilføj virksomhed'));
  await expectScene(SceneType.E_FAKTURA_SE_ADD_CREDITOR);
  fireEvent.click(await screen.findByRole('button', { name: /^Eklysa Energi/ }));
  await expectScene(SceneType.WEBVIEW_CONTENT_HUB_SPOKE);
  await send(AppNavigationActions.navigateRequest(MutedSceneProcedures.transferLimitScene()));
  await expectScene(SceneType.TRANSFER_LIMIT);
  navigationRef.goBack();
  await expectScene(SceneType.WEBVIEW_CONTENT_HUB_SPOKE);
  // Only now does the customer order e-invoices there.
  const readCreditors = jest.spyOn(
    assertExists(VyxApiProvider.api),
    'listEInvoiceSeAgreementCreditors',
  );
  navigationRef.goBack();
  await expectScene(SceneType.EFAKTURA_SE_AGREEMENTS_LIST);
  await waitFor(() => expect(readCreditors).toHaveBeenCalled());
});
