import { ScrollView, StyleSheet } from 'react-native';
import type { SecurityType } from '~/api/types/securities';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { ReceiptContainer } from '~/ui/components/receipt/ReceiptContainer';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

type Props = {
  title: string;
  security?: { readonly isin: string; readonly securityType: SecurityType };
  details: readonly { readonly term: string; readonly detail: string }[];
  isLoading: boolean;
  /** Why there are no details. */
  error?: unknown;
};

/** A screen with one card: a security, and what happened or is to happen with it. */
export const SecurityReceipt = ({ title, security, details, isLoading, error }: Props) => (
  <SceneBackground navHeaderTop edges={['top']}>
    <LoadView loading={isLoading} style={styles.fill}>
      <ScrollView contentContainerStyle={styles.content}>
        <ReceiptContainer>
          <Receipt
            title={title}
            renderIcon={() => (
              <SitecoreSecurityLogo isin={security?.isin} securityType={security?.securityType} />
            )}
            details={details}
          />
          {!security && error ? <FailedListPlaceholder error={error} /> : null}
        </ReceiptContainer>
      </ScrollView>
    </LoadView>
  </SceneBackground>
);

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { paddingBottom: 30 } });
