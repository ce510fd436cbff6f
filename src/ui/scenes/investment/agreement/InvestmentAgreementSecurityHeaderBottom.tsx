import { StyleSheet, View } from 'react-native';
import type { InvestmentAgreement } from '~/api/types/investmentAgreements';
import { MarketValueAndBalance } from '~/ui/scenes/investment/shared/MarketValueAndBalance';

type Props = { investmentAgreement: InvestmentAgreement };

/** What an agreement is worth, and what it has not invested. */
export const InvestmentAgreementSecurityHeaderBottom = ({
  investmentAgreement: { marketValue, account },
}: Props) => {
  const { balanceDisposable, currencyCode } = account?.balance ?? {};
  return (
    <View style={styles.rows}>
      <MarketValueAndBalance
        marketValue={marketValue}
        balance={{ amount: balanceDisposable, currencyCode }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 20, paddingTop: 18, paddingBottom: 16 },
});
