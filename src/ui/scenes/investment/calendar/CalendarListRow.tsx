import { StyleSheet, View } from 'react-native';
import type { InvestmentCalendarEvent } from '~/api/types/securities';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

type Props = Pick<InvestmentCalendarEvent, 'description' | 'isin' | 'securityType'> & {
  securityName: string;
};

export const CalendarListRow = ({ securityName, description, isin, securityType }: Props) => (
  <View style={[styles.row, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
    <SitecoreSecurityLogo isin={isin} securityType={securityType} size="small" />
    <View style={styles.texts}>
      <TextPlain text={securityName} fontSize={14} fontWeight="black" lineItem />
      <TextPlain text={description} fontSize={13} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, borderBottomWidth: 1 },
  texts: { flex: 1, marginLeft: 12 },
});
