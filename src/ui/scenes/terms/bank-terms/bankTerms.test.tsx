import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { OutboxPaymentStatus } from '~/api/types/signing';
import { showAuthArea } from '~/app/testing/showAuthArea';
import { SceneType } from '~/content/dataContext/SceneType';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { giveConsentResponse, termsStub } from '~/mocks/stubs/terms/termsStubs';
import { BannkTermsActions } from '../shared/BannkTermsActions';

const showTerms = async (...keys: string[]) => {
  const app = await showAuthArea();
  const terms = keys.map((termCombinedKey) =>
    termsStub({ termCombinedKey, termHeader: termCombinedKey, termAcceptButtonText: 'Accept' }),
  );
  const payload = { terms, termsIndex: 0 };
  await app.send(AppNavigationActions.navigateRequest(SceneProcedures.bankTermsScene(payload)));
  // The demo's bank takes its time here.
  const giveConsent = jest
    .spyOn(VyxApiProvider.assertApis().api, 'giveConsent')
    .mockResolvedValue(giveConsentResponse());
  const has = (type: string) => app.actions.some((action) => action.type === type);
  return { ...app, giveConsent, has };
};

const accept = async (term: string) => {
  await screen.findByText(term);
  const button = screen.getAllByRole('button', { name: 'Accept' }).at(-1) as HTMLElement;
  await act(async () => fireEvent.click(button));
};

const getShownScene = () => navigationRef.getCurrentRoute()?.name;

const findSigningPage = () => screen.findByTitle<HTMLIFrameElement>('Web page');

const returnFromSigningPage = async () => {
  const source = (await findSigningPage()).contentWindow;
  const data = { webView: 'move', data: 'https://pkce/' };
  await act(async () => window.dispatchEvent(new MessageEvent('message', { source, data })));
};

test('all terms are read, then signed together', async () => {
  const { giveConsent, has } = await showTerms('first', 'second');
  await accept('first');
  expect(giveConsent).not.toHaveBeenCalled();
  await accept('second');
  expect(has(BannkTermsActions.ACCEPT_TERMS_SUCCESS)).toBe(false);
  await returnFromSigningPage();
  await waitFor(() => expect(has(BannkTermsActions.ACCEPT_TERMS_SUCCESS)).toBe(true));
  expect(giveConsent.mock.calls).toEqual([[{ termCombinedKeys: ['first', 'second'] }]]);
});

test('the terms stay when the customer leaves the signing, and when the bank fails', async () => {
  const { giveConsent, has } = await showTerms('only');
  await accept('only');
  await findSigningPage();
  await act(async () => navigationRef.goBack());
  expect(getShownScene()).toBe(SceneType.BANK_TERMS);

  giveConsent.mockRejectedValue(new Error('refused'));
  // Until the bank has said that they hadn't signed, presses do nothing.
  await waitFor(async () => {
    await accept('only');
    expect(has(ErrorHandlerActions.THROW_ERROR)).toBe(true);
  });
  expect(getShownScene()).toBe(SceneType.BANK_TERMS);
  expect(has(BannkTermsActions.ACCEPT_TERMS_SUCCESS)).toBe(false);
});

test('the terms stay when the bank refuses what was signed', async () => {
  const { has } = await showTerms('first', 'second');
  const refused = { isSuccess: false, type: 'Unknown', executionResult: {} } as const;
  jest
    .spyOn(VyxApiProvider.assertApis().api, 'getSigningBundleReceipt')
    .mockResolvedValue({ items: [refused, refused] });
  await accept('first');
  await accept('second');
  await returnFromSigningPage();
  await waitFor(() => expect(has(ErrorHandlerActions.THROW_ERROR)).toBe(true));
  expect(has(BannkTermsActions.ACCEPT_TERMS_SUCCESS)).toBe(false);
});

test('terms that somebody else must sign, too, keep nobody out, whether or not they have signed', async () => {
  const { actions, giveConsent } = await showTerms('only');
  const countAccepted = () =>
    actions.filter(({ type }) => type === BannkTermsActions.ACCEPT_TERMS_SUCCESS).length;
  const executionResult = { status: OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING };
  jest
    .spyOn(VyxApiProvider.assertApis().api, 'getSigningBundleReceipt')
    .mockResolvedValue({ items: [{ isSuccess: true, type: 'Unknown', executionResult }] });
  await accept('only');
  await returnFromSigningPage();
  await waitFor(() => expect(countAccepted()).toBe(1));

  const ofOthers = { ...signingBundleOperationStub(), permissions: [] };
  giveConsent.mockResolvedValue(ofOthers);
  await accept('only');
  await waitFor(() => expect(countAccepted()).toBe(2));
});
