import { StyleSheet } from 'react-native';
import { useListEinvoiceCreditors } from '~/api/queries/eInvoices/useListEinvoiceCreditors';
import type { EinvoiceReceiver } from '~/api/types/eInvoices';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Card } from '~/ui/components/scene/Card';
import { TextBody } from '~/ui/components/text/TextBody';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ActivatedHeader } from './ActivatedHeader';
import { EFakturaCreditorList } from './EFakturaCreditorList';

const WaitingForAgreementsMessage = () => {
  const { labels } = useLabelProvider<`activatedCard${'Title' | 'Body'}`>();
  return (
    <Card
      title={labels.activatedCardTitle}
      withShadow={false}
      containerStyle={{ backgroundColor: colorScheme.foregroundColors.dark.shade1 }}
    >
      <TextBody text={labels.activatedCardBody} style={styles.waiting} />
    </Card>
  );
};

type Props = { receiver: EinvoiceReceiver; agreementCombinedKey: string };

/** Where the customer gets e-invoices, and from whom. */
export const EFakturaActivatedCardAndList = ({ receiver, agreementCombinedKey }: Props) => {
  const {
    data: creditors,
    isLoading,
    error,
  } = useListEinvoiceCreditors(
    { agreementCombinedKey },
    { enabled: receiver.isAutomaticEInvoiceActive },
  );
  return (
    <>
      <ActivatedHeader receiver={receiver} agreementCombinedKey={agreementCombinedKey} />
      {creditors?.length === 0 && <WaitingForAgreementsMessage />}
      {!creditors && error && (
        <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
      )}
      <LoadView loading={isLoading} style={isLoading && styles.loading}>
        {creditors && creditors.length > 0 && (
          <EFakturaCreditorList agreementCombinedKey={agreementCombinedKey} creditors={creditors} />
        )}
      </LoadView>
    </>
  );
};

const styles = StyleSheet.create({
  waiting: { textAlign: 'center' },
  loading: { minHeight: 80 },
});
