import { StyleSheet, View } from 'react-native';
import type { SweepAgreement, SweepAgreementAccount } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { BoxBackground } from '~/ui/components/scene/BoxBackground';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';

type LabelKey =
  | 'agreementEntryTitleProtectedAccount'
  | 'agreementEntryTitleCoverageAccount'
  | 'contextMenuHeader';

const DescriptionHeader = ({ text }: { text: string }) => (
  <TextPlain text={text} fontSize={13} style={styles.header} />
);

const AccountDescription = ({ account }: { account: SweepAgreementAccount }) => {
  const { formatAccountAndClearingNumber } = useIntl();
  const { accountNumber, clearingNumber } = account.bankAccountNumber ?? {};
  return (
    <View style={styles.account}>
      <TextPlain
        text={account.accountName}
        fontSize={13}
        fontWeight="black"
        numberOfLines={1}
        style={styles.name}
      />
      <TextPlain
        text={formatAccountAndClearingNumber(accountNumber, clearingNumber)}
        fontSize={13}
        style={styles.number}
      />
    </View>
  );
};

type Props = {
  sweepAgreement: SweepAgreement;
  onContextMenuPress: (sweepAgreement: SweepAgreement) => unknown;
};

/** Which account is protected, and which ones cover it. */
export const OverdraftAgreementItem = ({ sweepAgreement, onContextMenuPress }: Props) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OVERDRAFT_AGREEMENT_LIST);
  const { protectedAccount, coverageAccounts } = sweepAgreement;
  return (
    <BoxBackground style={styles.box} containerStyle={styles.content}>
      <DescriptionHeader text={labels.agreementEntryTitleProtectedAccount} />
      <AccountDescription account={protectedAccount} />
      <View style={styles.divider}>
        <Ruler style={styles.ruler} />
        <IconN80Button
          name="threeDotsVertical"
          accessibilityLabel={[labels.contextMenuHeader, protectedAccount.accountName]
            .filter(Boolean)
            .join(', ')}
          onPress={() => onContextMenuPress(sweepAgreement)}
        />
      </View>
      <DescriptionHeader text={labels.agreementEntryTitleCoverageAccount} />
      {coverageAccounts?.map((account) => (
        <AccountDescription key={account.account} account={account} />
      ))}
    </BoxBackground>
  );
};

const styles = StyleSheet.create({
  box: { marginBottom: 10 },
  content: { paddingVertical: 20, paddingLeft: 20 },
  header: { marginBottom: 6 },
  account: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 3,
    paddingRight: 20,
  },
  name: { flexShrink: 1, marginRight: 10 },
  number: { flexShrink: 0 },
  divider: { flexDirection: 'row', alignItems: 'center' },
  ruler: { flex: 1 },
});
