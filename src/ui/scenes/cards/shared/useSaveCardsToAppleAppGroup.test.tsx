import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Image } from 'react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { AccessProviderLaunchTarget, LoginType } from '~/content/dataContext/LoginDescriptor';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { CardPlastTypeMock } from '~/mocks/stubs/cards/CardPlastTypeMock';
import { paymentCardStub } from '~/mocks/stubs/cards/paymentCards';
import { createCodeChallenge } from '~/platform/crypto/createPkceBundle';
import { wallet } from '~/platform/wallet/wallet';
import { useSaveCardsToAppleAppGroup } from './useSaveCardsToAppleAppGroup';

const inAppWallets = [{ type: 'APPLE_PAY' }] as const;
const cardPlastType = CardPlastTypeMock.MOCK_REF_MASTER;
const artOfBank = paymentCardStub({ id: '1', inAppWallets, cardPlastType });
const plain = paymentCardStub({ id: '2', inAppWallets, cardPlastType: 'new' });
const foreign = paymentCardStub({ id: '3', inAppWallets, userIsCardOwner: false });
const withoutWallet = paymentCardStub({ id: '4', inAppWallets: [] });

const accessProviderLogin = {
  type: LoginType.ACCESS_PROVIDER,
  header: '',
  buttonLabel: 'Log på',
  accessProviderUrl: 'https://login.invalid/?client=[CLIENT_ID]&c=[CODE_CHALLENGE]&to=[URL_SCHEME]',
  launchTarget: AccessProviderLaunchTarget.BROWSER,
};

const dataContext = {
  ...dataContextMockDK,
  api: {
    ...dataContextMockDK.api,
    auth: { baseUrl: 'https://auth.invalid', clientId: 'app' },
    services: { ...dataContextMockDK.api.services, baseUrl: 'https://bank.invalid/' },
  },
  login: { types: [accessProviderLogin] },
};

const handOver = async (cards: Parameters<ReturnType<typeof useSaveCardsToAppleAppGroup>>[0]) => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContext));
  const { result } = renderHook(useSaveCardsToAppleAppGroup, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const saveCards = jest.spyOn(wallet, 'saveCards');
  await result.current(cards);
  return saveCards.mock.calls;
};

const download = jest.fn();

beforeEach(() => {
  Object.assign(Image, { resolveAssetSource: () => ({ uri: 'plain card' }) });
  download.mockImplementation(async (address: string) => ({
    ok: true,
    blob: async () => new Blob([address === 'plain card' ? 'plain' : 'art']),
  }));
  globalThis.fetch = download;
});

afterEach(() => jest.restoreAllMocks());

test('the wallet gets the own cards that it can take, and a way to log in', async () => {
  const [[given]] = (await handOver([artOfBank, plain, foreign, withoutWallet])) as [[object]];
  expect(given).toMatchObject({
    cards: [
      { id: '1', cardArt: btoa('art') },
      { id: '2', cardArt: btoa('plain') },
    ],
    clientId: 'app',
    tokenEndpointUrl: 'https://auth.invalid/Token',
    enrollApplePayEndpointUrl:
      'https://bank.invalid/api/tarn/ebanking-cards/v1/api/card/enroll/apple-pay',
  });
  const { pkceBundle, loginTypes } = given as {
    pkceBundle: { codeVerifier: string };
    loginTypes: readonly { fullAuthProviderUrl: string }[];
  };
  const challenge = createCodeChallenge(pkceBundle.codeVerifier);
  expect(loginTypes.map(({ fullAuthProviderUrl }) => fullAuthProviderUrl)).toEqual([
    `https://login.invalid/?client=app&c=${challenge}&to=https%3A%2F%2Fpkce%2F`,
  ]);
});

test('cards of others empty the wallet, no cards leave it as it is, nor does a lost picture', async () => {
  expect(await handOver([foreign])).toMatchObject([[{ cards: [] }]]);
  jest.restoreAllMocks();
  expect(await handOver([])).toEqual([]);
  download.mockResolvedValue({ ok: false });
  expect(await handOver([plain])).toEqual([]);
});
