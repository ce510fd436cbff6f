import { StyleSheet } from 'react-native';
import { AppWalletType } from '~/api/types/cards';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import fitbitPay from '../../../../../assets/pictures/wallet-icon/fitbitpay.png';
import garminPay from '../../../../../assets/pictures/wallet-icon/garminpay.png';
import applePay from '../../../../../assets/pictures/wallet-icon/payment-logo-applepay.png';
import googlePay from '../../../../../assets/pictures/wallet-icon/payment-logo-googlepay.png';
import samsungPay from '../../../../../assets/pictures/wallet-icon/samsungpay.png';

const pictures: { readonly [Type in AppWalletType]?: typeof applePay } = {
  [AppWalletType.APPLE_PAY]: applePay,
  [AppWalletType.GOOGLE_PAY]: googlePay,
  [AppWalletType.FITBIT_PAY]: fitbitPay,
  [AppWalletType.GARMIN_PAY]: garminPay,
  [AppWalletType.SAMSUNG_PAY]: samsungPay,
};

export const WalletIcon = ({ type }: { type: AppWalletType }) => {
  const picture = pictures[type];
  return picture ? <ImageInaccessible source={picture} style={styles.picture} /> : null;
};

const styles = StyleSheet.create({ picture: { width: 39, height: 28, marginHorizontal: 2 } });
