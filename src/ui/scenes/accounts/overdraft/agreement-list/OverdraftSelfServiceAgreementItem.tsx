import { StyleSheet, View } from 'react-native';
import type { ReverseSweep, SweepAgreement } from '~/api/types/accounts';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { OverdraftAgreementItem } from './OverdraftAgreementItem';

type Props = {
  reverseSweep: ReverseSweep;
  accountHolderTitle: string;
  onContextMenuPress: (sweepAgreement: SweepAgreement) => unknown;
};

/** The agreements of one account holder. */
export const OverdraftSelfServiceAgreementItem = ({
  reverseSweep,
  accountHolderTitle,
  onContextMenuPress,
}: Props) => (
  <View style={styles.group}>
    <TextBrand text={accountHolderTitle} fontSizeName="rabbit" style={styles.title} />
    {reverseSweep.sweepAgreements?.map((sweepAgreement) => (
      <OverdraftAgreementItem
        key={sweepAgreement.sweepAgreement}
        sweepAgreement={sweepAgreement}
        onContextMenuPress={onContextMenuPress}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { marginBottom: 20 },
  title: { marginHorizontal: 20, marginBottom: 14 },
});
