import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { AccountListSection } from './AccountListSection';
import { AccountSectionLabel } from './AccountSectionLabel';
import { AccountTransactionType } from './AccountTransactionType';
import { ACCOUNT_VIEW_SECTION_HEADER_HEIGHT } from './accountViewMeasures';

type Props = { section: Pick<AccountListSection<unknown>, 'type' | 'sectionTitle'> };

/** Names a month. What lies ahead is told apart by its colour instead. */
export const AccountViewListSectionHeader = ({ section: { type, sectionTitle } }: Props) =>
  type === AccountTransactionType.FUTURE ? null : (
    <View style={styles.bar}>
      {sectionTitle ? <AccountSectionLabel text={sectionTitle} /> : null}
    </View>
  );

const styles = StyleSheet.create({
  bar: {
    height: ACCOUNT_VIEW_SECTION_HEADER_HEIGHT,
    justifyContent: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
  },
});
