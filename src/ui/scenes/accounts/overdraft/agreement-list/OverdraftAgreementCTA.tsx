import { StyleSheet } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { BoxBackground } from '~/ui/components/scene/BoxBackground';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

type LabelKey = 'overdraftCreateCTAHeader' | 'overdraftCreateCTABody' | 'overdraftCreateCTAButton';

/** For customers without an agreement: what it is good for. */
export const OverdraftAgreementCTA = ({ onPress }: { onPress: () => void }) => {
  const { labels } = useLabelProvider<LabelKey>();
  return (
    <BoxBackground containerStyle={styles.content}>
      <TextBrand text={labels.overdraftCreateCTAHeader} fontSizeName="rabbit" />
      <TextPlain text={labels.overdraftCreateCTABody} fontSize={14} style={styles.body} />
      <ButtonPlain title={labels.overdraftCreateCTAButton} onPress={onPress} />
    </BoxBackground>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 30, paddingHorizontal: 20 },
  body: { textAlign: 'center', marginVertical: 20 },
});
