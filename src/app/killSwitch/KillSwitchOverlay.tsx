import type { ReactNode } from 'react';
import { Linking, Pressable, StyleSheet, Text, View } from 'react-native';
import { isAndroid } from '~/app/config/deviceInfo';
import { getStoreLink } from './getStoreLink';
import { type KilledDocument, KillSwitchRenderer } from './KillSwitchRenderer';

type NoticeProps = { header: string; description: string; children?: ReactNode };

const Notice = ({ header, description, children }: NoticeProps) => (
  <View style={styles.notice}>
    <Text accessibilityRole="header" style={styles.header}>
      {header}
    </Text>
    <Text style={styles.description}>{description}</Text>
    {children}
  </View>
);

const Killed = ({ header, description, upgradeButtonLabel, ...links }: KilledDocument) => {
  const openStore = () => {
    const link = getStoreLink(links, isAndroid());
    if (link) {
      Linking.openURL(link).catch(() => {});
    }
  };
  return (
    <Notice header={header} description={description}>
      <Pressable accessibilityRole="button" onPress={openStore} style={styles.button}>
        <Text style={styles.buttonTitle}>{upgradeButtonLabel}</Text>
      </Pressable>
    </Notice>
  );
};

/** Covers the app when the bank has stopped this version of it. */
export const KillSwitchOverlay = () => <KillSwitchRenderer Killed={Killed} Suspended={Notice} />;

const styles = StyleSheet.create({
  notice: { width: '100%', padding: 30, gap: 20 },
  header: { fontSize: 24, textAlign: 'center' },
  description: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  button: {
    alignItems: 'center',
    borderRadius: 30,
    marginTop: 20,
    padding: 18,
    backgroundColor: '#1f2a44',
  },
  buttonTitle: { color: '#ffffff', fontSize: 16 },
});
