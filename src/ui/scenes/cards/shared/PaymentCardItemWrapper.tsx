import { AppWalletType, type PaymentCard } from '~/api/types/cards';
import { isAndroid, isIos } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { PaymentCardItem, type PaymentCardItemProps } from './PaymentCardItem';
import { isPendingOnDevice } from './walletData';

const usePaymentCardError = (paymentCard: PaymentCard) => {
  const hasApplePay = useSitecoreFeatureFlag(SitecoreFeatureFlagName.APPLE_PAY);
  const hasGooglePay = useSitecoreFeatureFlag(SitecoreFeatureFlagName.GOOGLE_PAY);
  const { labels } = useLabelProvider<'applePayErrorLabel' | 'googlePayErrorLabel'>(
    SceneType.PAYMENT_CARD_DETAILS,
  );
  if (isIos()) {
    return {
      hasError: hasApplePay && isPendingOnDevice(paymentCard, AppWalletType.APPLE_PAY),
      errorLabel: labels.applePayErrorLabel,
    };
  }
  return {
    hasError:
      isAndroid() && hasGooglePay && isPendingOnDevice(paymentCard, AppWalletType.GOOGLE_PAY),
    errorLabel: labels.googlePayErrorLabel,
  };
};

/** A drawn card that also tells when the phone's wallet needs attention. */
export const PaymentCardItemWrapper = (
  props: Omit<PaymentCardItemProps, 'hasError' | 'errorLabel'>,
) => <PaymentCardItem {...props} {...usePaymentCardError(props.paymentCard)} />;
