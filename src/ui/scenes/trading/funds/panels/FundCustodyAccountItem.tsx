import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { TradeInformation } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useCustodyInformationFormatter } from '../../panels/custodyInformation';

type Props = { custodyInfo: TradeInformation; active: boolean; onPress: () => void };

/** A custody account to trade funds through, or to pay them from. */
export const FundCustodyAccountItem = ({ custodyInfo, active, onPress }: Props) => {
  const { labels } = useLabelProvider<'custodyItemDisposable'>(SceneType.FUND_TRADE);
  const information = useCustodyInformationFormatter(custodyInfo);
  const { bg, fg } = colorScheme.commonColors.investment;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toAriaState({ selected: active })}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={active}
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: bg.color, borderColor: active ? fg.color : 'transparent' },
      ]}
    >
      <View style={styles.account}>
        <TextPlain
          text={custodyInfo.accountName}
          fontWeight="bold"
          color={fg.color}
          numberOfLines={1}
        />
        <TextNumber text={custodyInfo.accountNumber} color={fg.color} numberOfLines={1} />
      </View>
      <View style={styles.balance}>
        <TextPlain text={labels.custodyItemDisposable} fontSize={13} color={fg.color} />
        <TextPlain
          text={information?.availableBalanceFormatted}
          fontSize={13}
          fontWeight="bold"
          color={fg.color}
        />
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: 10,
    marginBottom: 10,
    padding: 15,
    borderRadius: 10,
    borderWidth: 2,
  },
  account: { flex: 1, marginRight: 10 },
  balance: { alignItems: 'flex-end' },
});
