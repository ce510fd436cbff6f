import { ScrollView, StyleSheet, View } from 'react-native';
import type { PaymentCard, PaymentCardKeyPayload } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { PaymentCardItemWrapper } from '../shared/PaymentCardItemWrapper';
import { formatPaymentCardAccount, usePaymentCardStatusLabels } from '../shared/paymentCardTexts';
import { usePaymentCardsForAgreements } from '../shared/usePaymentCardsForAgreements';
import { WalletIcon } from '../shared/WalletIcon';
import { PaymentCardButtons } from './PaymentCardButtons';
import { PaymentCardWallets } from './PaymentCardWallets';
import { useTokenRemoval } from './useTokenRemoval';

const CardDetails = ({ paymentCard }: { paymentCard: PaymentCard }) => {
  const { labels } = useLabelProvider<'expiresLabel'>();
  const statusLabels = usePaymentCardStatusLabels();
  const intl = useIntl();
  const { askAndRemove, isRemoving } = useTokenRemoval();
  const { accountName, enrollments } = paymentCard;
  return (
    <LoadView loading={isRemoving} keepChildStaged>
      <View style={styles.account}>
        <TextBrand text={accountName} fontSizeName="rabbit" numberOfLines={1} />
        <TextNumber text={formatPaymentCardAccount(intl, paymentCard)} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <PaymentCardItemWrapper
            paymentCard={paymentCard}
            statusLabels={statusLabels}
            expiresLabel={labels.expiresLabel}
          />
          <View style={styles.wallets}>
            {enrollments.map((type) => (
              <WalletIcon key={type} type={type} />
            ))}
          </View>
        </View>
        <PaymentCardButtons paymentCard={paymentCard} />
        <PaymentCardWallets
          paymentCard={paymentCard}
          onRemove={(token) => askAndRemove(paymentCard, token)}
        />
      </ScrollView>
    </LoadView>
  );
};

const PaymentCardDetails = ({ route }: SceneProps<PaymentCardKeyPayload>) => {
  const { cardCombinedKey } = route.params.payload;
  const { paymentCards, isLoading, error } = usePaymentCardsForAgreements();
  const paymentCard = paymentCards.find((card) => card.cardCombinedKey === cardCombinedKey);
  return (
    <HubSpokeContainer noBorder headerStyle={styles.header}>
      <LoadView loading={isLoading}>
        {paymentCard && <CardDetails paymentCard={paymentCard} />}
        {!paymentCard && error && <FailedSceneView error={error} />}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** A card, and what the customer can do with it. */
export const PaymentCardDetailsScene = sceneConnect(PaymentCardDetails, {
  sceneType: SceneType.PAYMENT_CARD_DETAILS,
});

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  account: { alignItems: 'center', gap: 4, paddingVertical: 20, paddingHorizontal: 60 },
  content: { paddingBottom: 20 },
  card: { alignItems: 'center', paddingTop: 10 },
  wallets: { flexDirection: 'row', minHeight: 28, marginTop: 16 },
});
