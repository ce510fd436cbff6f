import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';
import { Locale } from '~/api/types/Locale';
import { isAndroid } from '~/base/config/deviceInfo';
import { localeSelector } from '~/content/locale/localeReducer';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import appleDK from '../../../../../assets/pictures/apple-wallet-buttons/Add_to_Apple_Wallet_DK.png';
import appleEN from '../../../../../assets/pictures/apple-wallet-buttons/Add_to_Apple_Wallet_EN.png';
import appleNO from '../../../../../assets/pictures/apple-wallet-buttons/Add_to_Apple_Wallet_NO.png';
import appleSE from '../../../../../assets/pictures/apple-wallet-buttons/Add_to_Apple_Wallet_SE.png';
import googleDK from '../../../../../assets/pictures/google-pay-buttons/Add-to-Google-Pay-DK.png';
import googleEN from '../../../../../assets/pictures/google-pay-buttons/Add-to-Google-Pay-EN.png';
import googleNO from '../../../../../assets/pictures/google-pay-buttons/Add-to-Google-Pay-NO.png';
import googleSE from '../../../../../assets/pictures/google-pay-buttons/Add-to-Google-Pay-SE.png';

// The wallets' makers draw these buttons; the words are those in the pictures.
const danish = { apple: appleDK, google: googleDK, words: 'Føj til' };
const norwegian = { apple: appleNO, google: googleNO, words: 'Legg til i' };
const swedish = { apple: appleSE, google: googleSE, words: 'Lägg till i' };
const english = { apple: appleEN, google: googleEN, words: 'Add to' };

const buttons: { readonly [Key in Locale]?: typeof english } = {
  [Locale.DA_DK]: danish,
  [Locale.FO_FO]: danish,
  [Locale.NB_NO]: norwegian,
  [Locale.NN_NO]: norwegian,
  [Locale.SV_SE]: swedish,
};

const useWalletButtonSource = () => {
  const { apple, google, words } = buttons[useSelector(localeSelector.locale)] ?? english;
  return isAndroid()
    ? { picture: google, label: `${words} Google Pay` }
    : { picture: apple, label: `${words} Apple Wallet` };
};

export const AddToWalletButton = ({ onPress }: { onPress: () => unknown }) => {
  const { picture, label } = useWalletButtonSource();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      onPress={useSinglePress(onPress)}
    >
      <ImageInaccessible source={picture} style={[styles.button, isAndroid() && styles.rounded]} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: { width: 165, height: 51 },
  rounded: { borderRadius: 6 },
});
