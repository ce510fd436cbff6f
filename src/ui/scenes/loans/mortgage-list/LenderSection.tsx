import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { LoanProvider } from '../LoanProvider';
import type { LoanGroup } from './LoanListItem';
import { RenderLoanListItem } from './RenderLoanListItem';

type Props = {
  title?: string;
  data: readonly LoanGroup[];
  logo?: ReactNode;
  loanProvider: LoanProvider;
  onCalculateLoanButtonPress: (mortgageLoanIdList: readonly string[]) => void;
};

/** The customer's loans at one lender. */
export const LenderSection = ({
  title,
  data,
  logo,
  loanProvider,
  onCalculateLoanButtonPress,
}: Props) => (
  <View style={styles.section}>
    {title || logo ? (
      <View style={styles.header}>
        {title ? (
          <TextPlain
            text={title}
            fontSize={13}
            numberOfLines={1}
            uppercase
            color={colorScheme.foregroundColors.dark.color}
            accessibilityRole="header"
            style={styles.title}
          />
        ) : null}
        {logo}
      </View>
    ) : null}
    {data.map((group, index) => (
      <RenderLoanListItem
        // biome-ignore lint/suspicious/noArrayIndexKey: two loans may have the same address, or none
        key={index}
        {...group}
        loanProvider={loanProvider}
        onCalculateLoanButtonPress={onCalculateLoanButtonPress}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { marginBottom: 19 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 20,
  },
  title: { flex: 1, letterSpacing: 0.8 },
});
