import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TinkCredential } from '~/api/types/tink';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { BadgeImage } from '~/ui/components/badges/BadgeImage';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useCredentialProvider } from './useCredentialProvider';

/** The other bank can't be reached, or has let the customer down. */
export const TinkStatusTemporaryError = ({ credential }: { credential: TinkCredential }) => {
  const { genericErrorTitle } = getFallbackErrorLabels(useSelector(localeSelector.locale));
  const { provider } = useCredentialProvider(credential);
  return (
    <View style={styles.area}>
      {provider?.images && <BadgeImage source={{ uri: provider.images.icon }} />}
      <TextPlain text={genericErrorTitle} fontWeight="black" />
      <TextPlain text={credential.statusPayload ?? ''} style={styles.centered} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 30,
    paddingHorizontal: 30,
  },
  centered: { textAlign: 'center' },
});
