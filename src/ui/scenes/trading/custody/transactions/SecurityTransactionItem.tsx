import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SecurityTradeType, type SecurityTransaction } from '~/api/types/custody';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { compileSecurityOrderQuantity } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { formatQuantity } from '~/ui/scenes/investment/shared/formatQuantity';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

type Labels = {
  readonly securityQuantity: string;
  readonly securityTransactionTypes?: readonly LabelMapping[];
};

type Props = {
  securityTransaction: SecurityTransaction;
  custodyAccountName: string;
  onPress: () => void;
};

export const SecurityTransactionItem = ({
  securityTransaction,
  custodyAccountName,
  onPress,
}: Props) => {
  const { labels } = useLabelProvider<Labels>();
  const intl = useIntl();
  const { safelyFormatLongDate } = useSafelyFormatting();
  const { isin, securityType, securityName, quantity, tradeType, type, hasDetails } =
    securityTransaction;
  const money = securityTransaction.totalPrice ?? securityTransaction.price;
  const line = { fontSize: 13, numberOfLines: 1 } as const;
  return (
    <TouchableOpacity
      accessibilityRole={hasDetails ? 'button' : undefined}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={!hasDetails}
      onPress={onPress}
      style={[styles.row, { backgroundColor: colorScheme.staticColors.white.color }]}
    >
      <SitecoreSecurityLogo isin={isin} securityType={securityType} size="small" />
      <View style={styles.middle}>
        {quantity?.decimalValue ? (
          <TextPlain
            {...line}
            text={compileSecurityOrderQuantity(labels.securityQuantity, {
              quantity: formatQuantity(quantity),
            })}
          />
        ) : null}
        <TextPlain
          {...line}
          fontWeight="bold"
          text={tradeType === SecurityTradeType.DEPOSIT ? custodyAccountName : securityName}
        />
        <TextPlain
          {...line}
          text={safelyFormatLongDate(
            securityTransaction.date || securityTransaction.settlementDate,
          )}
        />
      </View>
      <View style={styles.right}>
        <TextPlain {...line} fontWeight="black" text={formatMoney(intl, money)} />
        {type ? (
          <TextPlain {...line} text={getLabelMapping(labels.securityTransactionTypes, type)} />
        ) : (
          <View style={styles.noType} />
        )}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 86,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  middle: { flex: 1, gap: 3, marginHorizontal: 10 },
  right: { alignItems: 'flex-end', gap: 3 },
  noType: { height: 20 },
});
