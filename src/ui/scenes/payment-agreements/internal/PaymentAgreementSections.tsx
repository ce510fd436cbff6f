import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { usePaymentAgreementSectionList } from './usePaymentAgreementSectionList';

type Props = {
  agreements: readonly PaymentAgreement[];
  renderAgreement: (agreement: PaymentAgreement) => ReactNode;
  /** Shown when there are none. */
  emptyText: string;
  /** Why nobody knows whether there are any. */
  error?: unknown;
  errorConfig?: ErrorConfig;
};

/** The agreements of each account holder. */
export const PaymentAgreementSections = ({
  agreements,
  renderAgreement,
  emptyText,
  error,
  errorConfig,
}: Props) => {
  const sections = usePaymentAgreementSectionList(agreements);
  if (error) {
    return <FailedSceneView error={error} errorConfig={errorConfig} />;
  }
  if (sections.length === 0) {
    return (
      <View style={styles.empty}>
        <TextPlain text={emptyText} style={styles.emptyText} />
      </View>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {sections.map(({ agreementCombinedKey, name, data }) => (
        <View key={agreementCombinedKey}>
          <TextBrand
            text={name}
            fontSizeName="rabbit"
            accessibilityRole="header"
            numberOfLines={1}
            style={styles.name}
          />
          {data.map((agreement) => (
            <View key={agreement.paymentAgreementCombinedKey}>{renderAgreement(agreement)}</View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: '16%' },
  emptyText: { textAlign: 'center' },
  // The last row scrolls clear of the quick-access button.
  content: { gap: 20, paddingTop: 15, paddingBottom: 90 },
  name: { marginHorizontal: 30, marginBottom: 10 },
});
