import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Market } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { BadgeFlag } from '~/ui/components/badges/BadgeFlag';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PriceWithChange } from '~/ui/scenes/investment/shared/PriceWithChange';
import { getMarketNameLabel } from './getMarketNameLabel';

type Props = {
  market: Market;
  border?: boolean;
  onPress: (market: Market) => void;
  showDeltaAndPrice?: boolean;
  showCheckmark?: boolean;
};

export const MarketListItem = memo(
  ({ market, border = true, onPress, showDeltaAndPrice = true, showCheckmark = false }: Props) => {
    const { labels } = useLabelProvider<{ marketSymbols?: readonly LabelMapping[] }>(
      SceneType.INVESTMENT_OVERVIEW,
    );
    const { countryCode, symbol, price, changeToday } = market;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        {...toAriaState({ selected: showCheckmark })}
        activeOpacity={ACTIVE_OPACITY}
        onPress={() => onPress(market)}
        style={[
          styles.row,
          border && styles.border,
          { borderColor: colorScheme.foregroundColors.dark.shade1 },
        ]}
      >
        <BadgeFlag country={countryCode} />
        <View style={styles.names}>
          <TextPlain
            text={getMarketNameLabel(market, labels.marketSymbols)}
            fontSize={14}
            fontWeight="bold"
            numberOfLines={1}
            lineItem
          />
          <TextPlain text={symbol} fontSize={13} numberOfLines={1} />
        </View>
        {showDeltaAndPrice && <PriceWithChange price={price} change={changeToday} />}
        {showCheckmark && <Icon80 name="checkmark" />}
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15 },
  border: { borderBottomWidth: 1 },
  names: { flex: 1, marginHorizontal: 12 },
});
