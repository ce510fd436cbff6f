import { StyleSheet, View } from 'react-native';
import type { EinvoiceAgreement } from '~/api/types/eInvoices';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Button } from '~/ui/components/buttons/Button';
import { Card } from '~/ui/components/scene/Card';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { EFakturaActivatedCardAndList } from './EFakturaActivatedCardAndList';

type CardProps = {
  agreement: EinvoiceAgreement;
  onActivate: (agreement: EinvoiceAgreement) => void;
};

const EFakturaSignupCard = ({ agreement, onActivate }: CardProps) => {
  const { labels } = useLabelProvider<`signupCard${'Title' | 'Body' | 'ButtonLabel'}`>();
  return (
    <Card title={labels.signupCardTitle}>
      <TextBody text={labels.signupCardBody} style={styles.body} />
      <Button
        type="submit"
        size="small"
        title={labels.signupCardButtonLabel}
        onPress={() => onActivate(agreement)}
        style={styles.button}
      />
    </Card>
  );
};

/** One of the customer's agreements with the bank, and how it stands with e-invoices. */
export const EFakturaAgreementItem = ({
  agreement,
  multipleAgreements,
  onActivate,
}: CardProps & { multipleAgreements: boolean }) => {
  const { agreementCombinedKey, isSignedUp, primaryOwnerName, receiver } = agreement;
  return (
    <View style={styles.item}>
      {multipleAgreements && (
        <TextBrand text={primaryOwnerName} fontSizeName="rabbit" style={styles.owner} />
      )}
      {isSignedUp && receiver?.isAutomaticEInvoiceActive ? (
        <EFakturaActivatedCardAndList
          receiver={receiver}
          agreementCombinedKey={agreementCombinedKey}
        />
      ) : (
        <EFakturaSignupCard agreement={agreement} onActivate={onActivate} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { paddingVertical: 20 },
  owner: { textAlign: 'left', paddingHorizontal: 20, paddingBottom: 16 },
  body: { textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: 20 },
});
