import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { TradeInformation } from '~/api/types/custody';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useCustodyInformationFormatter } from '../../panels/custodyInformation';

type Props = {
  tradeInformation: TradeInformation;
  active: boolean;
  onPress: (tradeInformation: TradeInformation) => void;
  labelQuantityPerItem: string;
  labelQuantity: string;
  labelDisposable: string;
};

const Column = ({ label, value }: { label: string; value?: string }) => {
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <View style={styles.column}>
      <TextPlain text={label} fontSize={13} color={color} />
      <TextPlain text={value} fontSize={13} fontWeight="bold" color={color} numberOfLines={1} />
    </View>
  );
};

/** A custody account to trade from. */
export const CustodyAccountItem = ({
  tradeInformation,
  active,
  onPress,
  labelQuantityPerItem,
  labelQuantity,
  labelDisposable,
}: Props) => {
  const { bg, fg } = colorScheme.commonColors.investment;
  const { accountName, accountNumber } = tradeInformation;
  const information = useCustodyInformationFormatter(tradeInformation);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toAriaState({ selected: active })}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={active}
      onPress={() => onPress(tradeInformation)}
      style={[
        styles.card,
        { backgroundColor: bg.color, borderColor: active ? fg.color : 'transparent' },
      ]}
    >
      <TextPlain text={accountName} fontWeight="bold" color={fg.color} numberOfLines={1} />
      <TextNumber text={accountNumber} color={fg.color} numberOfLines={1} />
      <View style={styles.columns}>
        <Column
          label={labelQuantity}
          value={`${information?.quantityFormatted} ${labelQuantityPerItem}`}
        />
        <Column label={labelDisposable} value={information?.availableBalanceFormatted} />
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, marginBottom: 10, padding: 15, borderRadius: 10, borderWidth: 2 },
  columns: { flexDirection: 'row', marginTop: 10 },
  column: { flex: 1 },
});
