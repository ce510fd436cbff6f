import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { Image } from 'react-native';
import { templatePathToRegex } from '~/api/client/urls';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import uploadPaperflowVoucherSaga from '~/api/requests/scanAndPay/uploadPaperflowVoucherSaga';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { filePicker } from '~/platform/filePicker/filePicker';
import { getImagePlace } from './imagePlace';

test.each([
  [600, { newScanHeight: 100, scale: 460 / 600, translateY: -50 }],
  [1500, { newScanHeight: 150, scale: 1310 / 1500, translateY: -75 }],
])('a picture %s high leaves room for the button beneath it', (height, place) => {
  expect(getImagePlace(height)).toEqual(place);
});

const scanAndPay = {
  name: SitecoreFeatureFlagName.SCAN_AND_PAY,
  status: SitecoreFeatureFlagStatus.ENABLED,
};
const otherFeatures = dataContextMockDK.features.filter(({ name }) => name !== scanAndPay.name);
const dataContext = { ...dataContextMockDK, features: [...otherFeatures, scanAndPay] };

function* uploadVouchers() {
  yield* uploadPaperflowVoucherSaga({ vyxApi: VyxApiProvider.assertApis().api, queryClient });
}

// Roles are slow to find while all screens are drawn, and the animations wait for that.
const press = (element: HTMLElement | undefined) =>
  act(async () => fireEvent.click(element as HTMLElement));
const pressIcon = async (label: string) => press((await screen.findAllByLabelText(label)).at(-1));
const pressText = async (text: string) => press(await screen.findByText(text));

const isShown = (element: Element | null) =>
  element !== null && !element.closest('[aria-hidden="true"]');
const isCameraShown = () => isShown(document.querySelector('video'));
const isPaymentShown = () => isShown(screen.queryByLabelText('Scan og betal'));

type Options = {
  /** What the bank answers to a bill. */
  answer?: () => [status: number, body?: object] | Promise<[status: number, body?: object]>;
  isPicture?: boolean;
};

/** Goes from a new payment to the camera, and picks a file. */
const pickBill = async ({ answer = () => [200, {}], isPicture = true }: Options = {}) => {
  const sent: { url?: string; body: unknown }[] = [];
  const dialogs = answerDialogs('OK');
  const getUserMedia = async () => ({ getTracks: () => [] });
  Object.assign(navigator, { mediaDevices: { getUserMedia } });
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation((...[, succeed, fail]) =>
      isPicture ? succeed?.(1, 1) : fail?.(new Error('No picture')),
    );
  jest.spyOn(filePicker, 'pickImage').mockResolvedValue({ uri: 'blob:bill', base64: 'QklMTA==' });
  const prepareBank = (bank: MockAdapter) => {
    bank.onPost(tarnTestEndpoints.LIST_PAPERFLOW_ENROLLMENTS).reply(200, [
      { key: 'a', organizationID: 7 },
      { key: 'b', organizationID: 8 },
    ]);
    bank.onPost(templatePathToRegex(tarnTestEndpoints.PAPERFLOW_VOUCHERS)).reply((request) => {
      sent.push({ url: request.url, body: JSON.parse(request.data) });
      return answer();
    });
  };
  const routines = [errorHandlerSaga, uploadVouchers];
  const { send } = await openMainArea({ dataContext, prepareBank, routines });
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene()));
  await pressIcon('Scan og betal');
  const video = await waitFor(() => document.querySelector('video') as HTMLVideoElement);
  fireEvent.playing(video);
  await pressIcon('Vedhæft billede');
  return { sent, dialogs };
};

afterEach(() => jest.restoreAllMocks());

/** Presses it twice as soon as there is a picture to send. */
const sendBill = async (sent: unknown[]) => {
  await screen.findByText('Send regning');
  await waitFor(() => {
    const button = screen.getByText('Send');
    fireEvent.click(button);
    fireEvent.click(button);
    expect(sent).toHaveLength(1);
  });
};

test('a bill is sent once, however often the button is pressed, and then comes the next', async () => {
  const { sent } = await pickBill();
  expect(isCameraShown()).toBe(false);
  await sendBill(sent);
  expect(sent[0]).toEqual({
    url: expect.stringContaining('/organizations/7/vouchers'),
    body: { voucher_data: 'QklMTA==' },
  });

  await screen.findByText('Godkendt');
  await pressText('Send en ny regning');
  await waitFor(() => expect(isCameraShown()).toBe(true));
  expect(sent).toHaveLength(1);
});

test('a file that can’t be shown is never sent', async () => {
  const { dialogs } = await pickBill({ isPicture: false });
  await waitFor(() => expect(dialogs).toHaveBeenCalledTimes(1));
  expect(isCameraShown()).toBe(true);
});

test.each([
  ['the customer is led back to the payment', async () => {}],
  ['one who has gone back there before stays there', () => pressIcon('Tilbage')],
])('when a bill doesn’t reach the bank, %s', async (_, leave) => {
  let refuse = (_reply: [number]) => {};
  const answer = () =>
    new Promise<[number]>((resolve) => {
      refuse = resolve;
    });
  const { sent, dialogs } = await pickBill({ answer });
  await sendBill(sent);
  await leave();
  await act(async () => refuse([500]));
  await waitFor(() => expect(dialogs).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(isPaymentShown()).toBe(true));
  expect(isCameraShown()).toBe(false);
});
