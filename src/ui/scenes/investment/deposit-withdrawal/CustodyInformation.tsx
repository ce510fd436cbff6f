import { StyleSheet, View } from 'react-native';
import type { CustodyAccount } from '~/api/types/custody';
import { useIntl } from '~/content/formatting/useIntl';
import { compileAmountLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { DepositWithdrawalLabels } from './DepositWithdrawalLabels';

/** The custody account, and the money on it. */
export const CustodyInformation = ({ custodyAccount }: { custodyAccount: CustodyAccount }) => {
  const { labels } = useLabelProvider<DepositWithdrawalLabels>();
  const { formatAccountNumber, formatCurrency } = useIntl();
  const { accountName, accountNumber, availableBalance } = custodyAccount;
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <ListBoxBackground outline color={color}>
      <View style={styles.box}>
        <View style={styles.account}>
          <TextPlain text={labels.custodyLabel} fontSize={13} color={color} lineItem />
          <TextPlain
            text={accountName}
            fontWeight="bold"
            color={color}
            numberOfLines={1}
            lineItem
          />
          <TextNumber text={formatAccountNumber(accountNumber)} color={color} />
        </View>
        {availableBalance && (
          <TextPlain
            text={compileAmountLabel(labels.custodyDisposableAmount, {
              amount: formatCurrency(availableBalance.amount, availableBalance.currencyCode),
            })}
            fontSize={13}
            color={color}
          />
        )}
      </View>
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
  },
  account: { maxWidth: '70%' },
});
