import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PaymentCard } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { wallet } from '~/platform/wallet/wallet';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AddToWalletButton } from '~/ui/scenes/cards/shared/AddToWalletButton';
import { PAYMENT_CARD_HEIGHT, PAYMENT_CARD_WIDTH } from '~/ui/scenes/cards/shared/PaymentCardItem';
import { PaymentCardItemWrapper } from '~/ui/scenes/cards/shared/PaymentCardItemWrapper';
import {
  createCardNumberSegments,
  usePaymentCardStatusLabels,
} from '~/ui/scenes/cards/shared/paymentCardTexts';
import { getAppleWalletIds } from '~/ui/scenes/cards/shared/walletData';

const CARD_SCALE = 0.18;
const BUTTON_SCALE = 0.7;

const useCanAddCard = (card: PaymentCard) => {
  const [canAdd, setCanAdd] = useState(false);
  useEffect(() => {
    wallet.canAddPaymentCard(getAppleWalletIds(card)).then(setCanAdd, () => setCanAdd(false));
  }, [card]);
  return canAdd;
};

const SmallCard = ({ card }: { card: PaymentCard }) => {
  const { labels } = useLabelProvider<'expiresLabel'>(SceneType.PAYMENT_CARD_DETAILS);
  return (
    <View style={styles.cardBox} aria-hidden>
      <View style={styles.card}>
        <PaymentCardItemWrapper
          paymentCard={card}
          statusLabels={usePaymentCardStatusLabels()}
          expiresLabel={labels.expiresLabel}
        />
      </View>
    </View>
  );
};

type Props = { card: PaymentCard; onAddToWallet: (card: PaymentCard) => unknown };

export const CardItem = ({ card, onAddToWallet }: Props) => (
  <View style={[styles.row, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
    <SmallCard card={card} />
    <View style={styles.texts}>
      <TextPlain text={createCardNumberSegments(card.maskedCardNumber).join(' ')} fontSize={13} />
      <TextPlain
        text={card.brandDisplayName}
        fontSize={13}
        color={colorScheme.foregroundColors.dark.shade5}
      />
    </View>
    {useCanAddCard(card) ? (
      <View style={styles.buttonBox}>
        <View style={styles.button}>
          <AddToWalletButton onPress={() => onAddToWallet(card)} />
        </View>
      </View>
    ) : (
      <Icon80 name="checkmark" />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 70,
    marginHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  cardBox: {
    width: PAYMENT_CARD_WIDTH * CARD_SCALE,
    height: PAYMENT_CARD_HEIGHT * CARD_SCALE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: { transform: [{ scale: CARD_SCALE }] },
  texts: { flex: 1, marginHorizontal: 12 },
  buttonBox: {
    width: 165 * BUTTON_SCALE,
    height: 51 * BUTTON_SCALE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { transform: [{ scale: BUTTON_SCALE }] },
});
