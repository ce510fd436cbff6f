import { StyleSheet, View } from 'react-native';
import { useSafelyOpenUrlInAppBrowser } from '~/base/helpers/useSafelyOpenUrlInAppBrowser';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BESIDE_ANOTHER, ButtonPlain } from '~/ui/components/buttons/ButtonPlain';

type LabelKey =
  | 'linkButtonContact'
  | 'linkButtonContactUrl'
  | 'linkButtonCreateClaimTitle'
  | 'linkButtonCreateClaimUrl';

/** Leads to the insurer: to talk to them, or to report a damage. */
export const PskExternalLinks = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PSK_INSURANCE);
  const { openUrl } = useSafelyOpenUrlInAppBrowser();
  const hasContact = Boolean(labels.linkButtonContactUrl);
  const width = hasContact && styles.half;
  return (
    <View style={styles.row}>
      {hasContact && (
        <ButtonPlain
          type="light"
          elevated
          padding={BESIDE_ANOTHER}
          title={labels.linkButtonContact}
          onPress={() => openUrl(labels.linkButtonContactUrl)}
          style={width}
        />
      )}
      <ButtonPlain
        type="action"
        elevated
        padding={hasContact ? BESIDE_ANOTHER : undefined}
        title={labels.linkButtonCreateClaimTitle}
        onPress={() => openUrl(labels.linkButtonCreateClaimUrl)}
        style={width}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 20 },
  half: { flex: 1 },
});
