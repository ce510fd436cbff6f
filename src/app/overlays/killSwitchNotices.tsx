import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isAndroid } from '~/base/config/deviceInfo';
import { linking } from '~/platform/linking/linking';
import { Button } from '~/ui/components/buttons/Button';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { getStoreLink } from './getStoreLink';
import type { KilledDocument } from './KillSwitchRenderer';

type NoticeProps = { header: string; description: string; children?: ReactNode };

export const Suspended = ({ header, description, children }: NoticeProps) => (
  <SafeAreaView style={styles.notice}>
    <View style={styles.texts}>
      <TextBrand text={header} fontSizeName="lion" />
      <TextPlain text={description} fontSize={16} style={styles.description} />
    </View>
    {children}
  </SafeAreaView>
);

export const Killed = ({ header, description, upgradeButtonLabel, ...links }: KilledDocument) => {
  const openStore = () => {
    const link = getStoreLink(links, isAndroid());
    if (link) {
      // Who can't open the store from here finds the new version there anyway.
      linking.openUrl(link).catch(() => {});
    }
  };
  return (
    <Suspended header={header} description={description}>
      <Button type="submit" title={upgradeButtonLabel} onPress={openStore} />
    </Suspended>
  );
};

const styles = StyleSheet.create({
  notice: { flex: 1, width: '100%', padding: 30 },
  texts: { flex: 1, justifyContent: 'center', gap: 20 },
  description: { textAlign: 'center' },
});
