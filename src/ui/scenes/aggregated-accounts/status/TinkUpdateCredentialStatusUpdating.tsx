import { StyleSheet, View } from 'react-native';
import type { TinkCredential } from '~/api/types/tink';
import { ConnectionProgress } from './ConnectionProgress';

/** A connection that was there before is renewed or read anew. */
export const TinkUpdateCredentialStatusUpdating = ({
  credential,
}: {
  credential: TinkCredential;
}) => (
  <View style={styles.area}>
    <ConnectionProgress credential={credential} />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30, gap: 16 },
});
