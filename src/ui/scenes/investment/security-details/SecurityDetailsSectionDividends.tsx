import { StyleSheet, View } from 'react-native';
import type { SecurityDetails } from '~/api/types/securities';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { DetailsPart, SecurityDetailsSectionNoData } from './DetailsPart';

export const SecurityDetailsSectionDividends = ({
  securityDetails,
}: {
  securityDetails: SecurityDetails;
}) => {
  const dividends = securityDetails.dividends ?? [];
  const { labels } = useLabelProvider<'dividendsHeader' | 'noDividends'>();
  const intl = useIntl();
  return (
    <DetailsPart heading={labels.dividendsHeader}>
      {dividends.length === 0 && <SecurityDetailsSectionNoData text={labels.noDividends} />}
      {dividends.map(({ date, amount }, index) => (
        <View
          key={`${date} ${amount?.decimalValue}`}
          style={[
            styles.row,
            index < dividends.length - 1 && styles.border,
            { borderColor: colorScheme.foregroundColors.dark.shade1 },
          ]}
        >
          <TextPlain text={intl.formatLongDate(date)} fontSize={13} />
          <TextPlain
            text={formatMoney(intl, { amount, currencyCode: securityDetails.currency })}
            fontSize={13}
            fontWeight="bold"
          />
        </View>
      ))}
    </DetailsPart>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 10 },
  border: { borderBottomWidth: 1 },
});
