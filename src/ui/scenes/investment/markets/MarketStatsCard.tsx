import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SecuritySearchResult } from '~/api/types/securities';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { Card } from '~/ui/components/scene/Card';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PriceWithChange } from '~/ui/scenes/investment/shared/PriceWithChange';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

type ItemProps = {
  security: SecuritySearchResult;
  border: boolean;
  onPress: (security: SecuritySearchResult) => void;
};

const MarketStatsListItem = ({ security, border, onPress }: ItemProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY}
    onPress={() => onPress(security)}
    style={[
      styles.row,
      border && styles.border,
      { borderColor: colorScheme.foregroundColors.dark.shade1 },
    ]}
  >
    <SitecoreSecurityLogo isin={security.isin} securityType={security.securityType} size="small" />
    <TextPlain
      text={security.securityName}
      fontSize={14}
      fontWeight="bold"
      numberOfLines={1}
      style={styles.name}
    />
    <PriceWithChange price={security.price} change={security.changeToday} />
  </TouchableOpacity>
);

type Props = {
  title: string;
  securitySearchResults: readonly SecuritySearchResult[];
  onPress: (security: SecuritySearchResult) => void;
  marketStatsNoDataMessage: string;
};

/** A few securities of a market that have something in common today. */
export const MarketStatsCard = memo(
  ({ title, securitySearchResults, onPress, marketStatsNoDataMessage }: Props) => (
    <Card title={title} containerStyle={styles.card}>
      <Ruler />
      {securitySearchResults.length === 0 ? (
        <View style={styles.empty}>
          <Icon80 name="investment" color={colorScheme.commonColors.investment.bg.color} />
          <TextPlain text={marketStatsNoDataMessage} fontSize={13} style={styles.message} />
        </View>
      ) : (
        securitySearchResults.map((security, index) => (
          <MarketStatsListItem
            key={security.securityCombinedKey}
            security={security}
            border={index < securitySearchResults.length - 1}
            onPress={onPress}
          />
        ))
      )}
    </Card>
  ),
);

const styles = StyleSheet.create({
  card: { minHeight: '90%' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: 10, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  border: { borderBottomWidth: 1 },
  name: { flex: 1, marginHorizontal: 12 },
});
