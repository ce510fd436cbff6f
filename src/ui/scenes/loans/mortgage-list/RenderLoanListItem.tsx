import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { BoxSingle } from '~/ui/components/form/box-inputs/Box';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { HouseLogo } from '../LenderLogos';
import { LoanProvider } from '../LoanProvider';
import { isPrepareLoansListDataPropsZodarIvorev, type LoanGroup } from './LoanListItem';
import { LoanRow } from './LoanRow';

type Props = LoanGroup & {
  loanProvider: LoanProvider;
  /** Told the ids of the loans on the property. */
  onCalculateLoanButtonPress: (mortgageLoanIdList: readonly string[]) => void;
};

/** A property with its loans. */
export const RenderLoanListItem = ({
  address,
  loans,
  loanProvider,
  onCalculateLoanButtonPress,
}: Props) => {
  const { labels } = useLabelProvider<'calculateLoanButton'>(SceneType.MORTGAGE_DETAILS);
  const hasCalculator = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TK_LOAN_CALCULATION);
  const isCalculable = hasCalculator && loanProvider === LoanProvider.ZODARIVOREV;
  const calculate = () =>
    onCalculateLoanButtonPress(
      loans
        .filter(isPrepareLoansListDataPropsZodarIvorev)
        .map(({ loanData }) => loanData.id)
        .filter(Boolean),
    );
  return (
    <BoxSingle>
      {address ? (
        <View style={[styles.address, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
          <HouseLogo width={30} height={35} />
          <TextPlain text={address} fontSize={14} fontWeight="bold" style={styles.addressText} />
        </View>
      ) : null}
      {loans.map((loan, index) => (
        <LoanRow
          // biome-ignore lint/suspicious/noArrayIndexKey: lenders may list two loans with one id
          key={index}
          loan={loan}
          address={address}
          withBorder={isCalculable || index < loans.length - 1}
        />
      ))}
      {isCalculable && (
        <View style={styles.footer}>
          <ButtonPlain title={labels.calculateLoanButton} onPress={calculate} />
        </View>
      )}
    </BoxSingle>
  );
};

const styles = StyleSheet.create({
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: 1,
  },
  addressText: { flex: 1 },
  footer: { height: 100, alignItems: 'center', justifyContent: 'center' },
});
