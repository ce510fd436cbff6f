import { StyleSheet, View } from 'react-native';
import { type TinkCredential, TinkCredentialStatus } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { CrossFader } from '~/ui/components/animation/CrossFader';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { ConnectionProgress } from './ConnectionProgress';

type LabelKey = 'statusUpdatingTitle' | 'statusUpdatedTitle' | 'statusUpdatingBody';

const fade = { delayIn: 800, delayOut: 800, durationIn: 400, durationOut: 400 };

/** A new connection, until the accounts there are known. */
export const TinkCreateCredentialStatusUpdating = ({
  credential,
}: {
  credential: TinkCredential;
}) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PSD2_CREDENTIAL_STATUS);
  const renderTitle = (text: string) => (
    <TextBrand text={text} fontSizeName="rabbit" style={styles.centered} />
  );
  return (
    <View style={styles.area}>
      <CrossFader
        toggle={credential.status === TinkCredentialStatus.UPDATED}
        renderSlotA={() => renderTitle(labels.statusUpdatedTitle)}
        renderSlotB={() => renderTitle(labels.statusUpdatingTitle)}
        animationProps={fade}
        style={styles.title}
      />
      <ConnectionProgress credential={credential} text={labels.statusUpdatingBody} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30, gap: 16 },
  title: { alignSelf: 'stretch', height: 60 },
  centered: { textAlign: 'center' },
});
