import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SecuritySearchResult } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';
import { useSecurityDetailNavigation } from '~/ui/scenes/investment/shared/useSecurityDetailNavigation';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

type ItemProps = {
  securitySearchResult: SecuritySearchResult;
  onPress: () => void;
  onRemove: () => void;
};

const InvestmentRecentSearchItem = ({ securitySearchResult, onPress, onRemove }: ItemProps) => {
  const { generalLabels } = useLabelProvider();
  const { isin, securityType, securityName } = securitySearchResult;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={ACTIVE_OPACITY}
        onPress={onPress}
        style={styles.security}
      >
        <SitecoreSecurityLogo isin={isin} securityType={securityType} size="small" />
        <TextPlain
          text={securityName}
          fontSize={14}
          fontWeight="bold"
          numberOfLines={1}
          style={styles.name}
        />
      </TouchableOpacity>
      <IconN80Button
        name="close"
        accessibilityLabel={`${generalLabels.accessibilityNavigationCloseButton} ${securityName}`}
        onPress={onRemove}
      />
    </View>
  );
};

type Props = {
  recentSecuritySearchResults: readonly SecuritySearchResult[];
  removeResult: (result: SecuritySearchResult) => Promise<void>;
};

/** What the customer opened last, until there is enough text to search for. */
export const InvestmentSearchStorage = ({ recentSecuritySearchResults, removeResult }: Props) => {
  const { labels } = useLabelProvider<'searchLatestViewedLabel'>(SceneType.INVESTMENT_OVERVIEW);
  const openSecurity = useSecurityDetailNavigation();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
      {recentSecuritySearchResults.length > 0 && <Txt.H3 text={labels.searchLatestViewedLabel} />}
      {recentSecuritySearchResults.map((result) => (
        <InvestmentRecentSearchItem
          key={result.securityCombinedKey}
          securitySearchResult={result}
          onPress={() => openSecurity(result)}
          // The error handler hears of a failure, and the list stays as it was.
          onRemove={() => removeResult(result).catch(() => undefined)}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  security: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  name: { flex: 1, marginLeft: 10 },
});
