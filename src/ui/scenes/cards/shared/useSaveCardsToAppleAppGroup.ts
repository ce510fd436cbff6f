import { Image } from 'react-native';
import { useSelector } from 'react-redux';
import { AuthEndpoint } from '~/api/auth/AuthApi';
import { getTarnCardEndpoints } from '~/api/endpoints/endpointMaps';
import { AppWalletType, type PaymentCard } from '~/api/types/cards';
import { assertExists } from '~/base/assertExists';
import { createLogger } from '~/base/createLogger';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { createPkceBundle, type PkceBundle } from '~/platform/crypto/createPkceBundle';
import { wallet } from '~/platform/wallet/wallet';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { isAccessProviderLoginType } from '~/ui/scenes/auth/shared/accessProviderLogin';
import { createAccessProviderUrl } from '~/ui/scenes/auth/shared/createAccessProviderUrl';
import plainCard from '../../../../../assets/pictures/payment-card/card-art.png';
import { blobToBase64 } from './blobToBase64';

const logger = createLogger('useSaveCardsToAppleAppGroup');

/** The extension catches this address itself. */
const REDIRECT_URL = 'https://pkce/';

const canBeAdded = ({ inAppWallets, userIsCardOwner }: PaymentCard) =>
  userIsCardOwner && inAppWallets.some(({ type }) => type === AppWalletType.APPLE_PAY);

/** Card art may lie anywhere, so nothing that identifies the customer goes along. */
const download = async (address: string) => {
  const response = await fetch(address, { credentials: 'omit' });
  if (!response.ok) {
    throw new Error('Unable to download the picture of a card');
  }
  return blobToBase64(await response.blob());
};

/**
 * Hands the phone's wallet what it needs to add the customer's cards while the app is closed: the
 * cards with their pictures, and how to log in.
 */
export const useSaveCardsToAppleAppGroup = () => {
  const images = useSelector(dataContextSelector.paymentCardImages);
  const { auth, services } = useSelector(dataContextSelector.api);
  const { types } = useSelector(dataContextSelector.loginDescriptor);
  const { labels } = useLabelProvider<'bankLogoUrl'>(SceneType.LOGIN);

  const addCardArt = async (card: PaymentCard) => ({
    ...card,
    cardArt: await download(
      images?.[card.cardPlastType]?.large || assertExists(Image.resolveAssetSource(plainCard)).uri,
    ),
  });

  const describeLoginTypes = (pkceBundle: PkceBundle) =>
    types
      .filter(isAccessProviderLoginType)
      .map(({ launchTarget, buttonLabel, accessProviderUrl, accessProviderLogoUrl }) => ({
        launchTarget,
        buttonLabel,
        logoUrl: labels.bankLogoUrl || accessProviderLogoUrl,
        fullAuthProviderUrl: createAccessProviderUrl({
          accessProviderUrl,
          clientId: auth.clientId,
          pkceBundle,
          middlewareRedirectUri: REDIRECT_URL,
          authAppRedirectUri: REDIRECT_URL,
        }),
        redirectUrl: REDIRECT_URL,
        buttonColorHex: colorScheme.actionColors.action.bg.color,
      }));

  return async (paymentCards: readonly PaymentCard[]) => {
    if (paymentCards.length === 0) {
      return;
    }
    try {
      const cards = await Promise.all(paymentCards.filter(canBeAdded).map(addCardArt));
      const pkceBundle = await createPkceBundle();
      const servicesUrl = services.baseUrl.replace(/\/+$/, '');
      wallet.saveCards({
        cards,
        apiSubscriptionKey: services.subscriptionKey,
        loginTypes: describeLoginTypes(pkceBundle),
        clientId: auth.clientId,
        pkceBundle,
        tokenEndpointUrl: `${auth.baseUrl}${AuthEndpoint.TOKEN}`,
        enrollApplePayEndpointUrl: `${servicesUrl}${getTarnCardEndpoints().ENROLL_APPLE_PAY}`,
      });
    } catch (error) {
      // The wallet keeps what it had; the next list of cards is the next attempt.
      logger.warn('The wallet did not get the cards', error);
    }
  };
};
