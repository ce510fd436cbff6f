import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { RoundeNavigationHeader } from '~/ui/components/headers/RoundeNavigationHeader';
import { Icon480 } from '~/ui/components/icons/Icon480';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Invites customers who don't invest with the bank, unless the bank can't tell who does. */
export const InvestmentTeaser = ({ error }: { error: unknown }) => {
  const { labels } = useLabelProvider<'sceneTitle' | 'teaserHeader' | 'teaserBody'>();
  const navigation = useNavigation();
  const { bg, fg } = colorScheme.commonColors.investment;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderTitle title={labels.sceneTitle} color={fg.color} />,
    });
  }, [navigation, labels.sceneTitle, fg.color]);
  return (
    <View style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <RoundeNavigationHeader
        backgroundColor={bg.color}
        theme={fg.theme}
        showShadow={fg.theme === 'dark'}
      />
      {error ? (
        <FailedListPlaceholder error={error} />
      ) : (
        <View style={styles.body}>
          <Icon480 name="investment" size="large" />
          <TextBrand text={labels.teaserHeader} fontSizeName="rabbit" style={styles.header} />
          <TextPlain text={labels.teaserBody} style={styles.text} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  header: { marginTop: 30, marginBottom: 15 },
  text: { textAlign: 'center' },
});
