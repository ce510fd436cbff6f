import { StyleSheet, View } from 'react-native';
import type { RealPropertyAddress } from '~/api/types/mortgageLoans';
import { TextBody } from '~/ui/components/text/TextBody';
import { formatTKLoanAddress } from '../formatTKLoanAddress';
import { HouseLogo } from '../LenderLogos';

/** The property that a calculation is about. */
export const TKAddress = ({
  realPropertyAddress,
}: {
  realPropertyAddress?: RealPropertyAddress;
}) => (
  <View style={styles.address}>
    <HouseLogo height={35} />
    <TextBody
      text={formatTKLoanAddress(realPropertyAddress)}
      fontSize={13}
      defaultTextAlign="center"
    />
  </View>
);

const styles = StyleSheet.create({
  address: { alignItems: 'center', gap: 10, paddingTop: 20, paddingHorizontal: 26 },
});
