import { memo } from 'react';
import { TouchableWithoutFeedback, View } from 'react-native';
import { useGetTarnAccountHolder } from '~/api/queries/accountHolders/useGetTarnAccountHolder';
import type { CustodyAccount } from '~/api/types/custody';
import { InvestBoxContainer, InvestBoxTypes } from './InvestBoxContainer';
import { InvestBoxDelta } from './InvestBoxDelta';
import { InvestBoxFooter } from './InvestBoxFooter';
import { InvestBoxHeader } from './InvestBoxHeader';
import { useInvestBoxLayout } from './useInvestBoxLayout';

type Props = {
  custodyAccount: CustodyAccount;
  onPress: (custodyAccount: CustodyAccount) => void;
  isLoading: boolean;
};

export const CustodyAccountInvestBox = memo(({ custodyAccount, onPress, isLoading }: Props) => {
  const { boxWidth, boxHeight } = useInvestBoxLayout();
  const getAccountHolder = useGetTarnAccountHolder();
  const { agreementCombinedKey, accountName, accountNumber } = custodyAccount;
  return (
    <TouchableWithoutFeedback
      accessibilityRole="button"
      disabled={isLoading}
      onPress={() => onPress(custodyAccount)}
    >
      <View>
        <InvestBoxContainer
          width={boxWidth}
          height={boxHeight}
          type={InvestBoxTypes.CUSTODY_ACCOUNT}
          isLoading={isLoading}
        >
          <InvestBoxHeader
            holderName={getAccountHolder(agreementCombinedKey)?.name}
            accountName={accountName}
            accountNumber={accountNumber}
          />
          <InvestBoxDelta percentage={custodyAccount.changeToday?.percentage} />
          <InvestBoxFooter
            marketValue={custodyAccount.marketValue}
            balance={
              custodyAccount.availableBalance ?? {
                currencyCode: custodyAccount.balance?.currencyCode,
              }
            }
          />
        </InvestBoxContainer>
      </View>
    </TouchableWithoutFeedback>
  );
});
