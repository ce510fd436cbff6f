import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = {
  accountHolderName: string;
  lastUpdated?: number;
  color: string;
  /** Shows when the accounts were read last. */
  loading: boolean;
};

export const TextHeader = ({ accountHolderName, lastUpdated, color, loading }: Props) => {
  const { labels } = useLabelProvider<'updatedAtText'>(SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS);
  const { formatRelativeTime } = useIntl();
  return (
    <View>
      <TextBrand
        text={accountHolderName}
        fontSizeName="rabbit"
        color={color}
        style={styles.centered}
      />
      <TransitionFade show={loading}>
        <TextPlain
          text={lastUpdated ? `${labels.updatedAtText} ${formatRelativeTime(lastUpdated)}` : ''}
          fontSize={13}
          color={color}
          style={styles.centered}
        />
      </TransitionFade>
    </View>
  );
};

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
