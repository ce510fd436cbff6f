import { StyleSheet, View } from 'react-native';
import type { EinvoiceAgreement } from '~/api/types/eInvoices';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { InvitationCard } from '../internal/InvitationCard';
import { EFakturaActivatedCardAndList } from './EFakturaActivatedCardAndList';

type Props = {
  agreement: EinvoiceAgreement;
  multipleAgreements: boolean;
  onActivate: (agreement: EinvoiceAgreement) => void;
};

/** One of the customer's agreements with the bank, and how it stands with e-invoices. */
export const EFakturaAgreementItem = ({ agreement, multipleAgreements, onActivate }: Props) => {
  const { labels } = useLabelProvider<`signupCard${'Title' | 'Body' | 'ButtonLabel'}`>();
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
        <InvitationCard
          title={labels.signupCardTitle}
          text={labels.signupCardBody}
          buttonLabel={labels.signupCardButtonLabel}
          onPress={() => onActivate(agreement)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { paddingVertical: 20 },
  owner: { textAlign: 'left', paddingHorizontal: 20, paddingBottom: 16 },
});
