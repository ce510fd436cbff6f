/*
 * Draws one account as a row: its name, with the holder's name below it where one is found, and
 * its number on the right. The holder is looked up by the account among the holders that
 * useAllAccountHolders delivers. The row waits for their first load, and does without the holder
 * if none comes.
 */
import { StyleSheet, View } from 'react-native';
import { isTarnAccount } from '~/api/guards/accountGuards';
import { getAccountHolderForAccount } from '~/api/queries/accountHolders/getAccountHolderForAccount';
import { useIntl } from '~/content/formatting/useIntl';
import { useAllAccountHolders } from '~/core/accountHolders/useAllAccountHolders';
import { DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { DashboardAccount } from '~/ui/scenes/home/modules/accounts/dashboardAccounts';

type Props = { account: DashboardAccount; disabled?: boolean };

/** Which account a box stands for. */
export const SettingsModuleAccountItemContent = ({ account, disabled = false }: Props) => {
  const { data, isLoading } = useAllAccountHolders();
  const { formatAccountAndClearingNumber, formatAccountNumber } = useIntl();
  // Holds only for a first load. Drawn at once, the row would shift the account's name when the
  // holder's name came in below it. If loading ends without data, the row still appears, with the
  // holder undefined.
  if (!data && isLoading) {
    return null;
  }
  const { accountName, accountNumber } = account;
  // The guard comes first, as the clearing number is read from such accounts only. An undefined or
  // empty one leads to the plain number format below.
  const clearingNumber = isTarnAccount(account) ? account.clearingNumber : undefined;
  const holder = data && getAccountHolderForAccount(data.all, account);
  return (
    <View style={[styles.content, disabled && styles.disabled]}>
      <View style={styles.names}>
        <TextPlain text={accountName} fontSize={14} fontWeight="black" numberOfLines={1} />
        <TextPlain
          text={holder?.name}
          noRenderRule="nil-or-empty"
          fontSize={13}
          numberOfLines={1}
          style={styles.holder}
        />
      </View>
      <TextNumber
        text={
          clearingNumber
            ? formatAccountAndClearingNumber(accountNumber, clearingNumber)
            : formatAccountNumber(accountNumber)
        }
        numberOfLines={1}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1 },
  holder: { marginTop: 4 },
  disabled: { opacity: DISABLED_OPACITY },
});
