import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type PaymentCard, PaymentCardStatus } from '~/api/types/cards';
import { useIntl } from '~/content/formatting/useIntl';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { styling } from '~/ui/components/layout/styling';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain, type TextPlainProps } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PAYMENT_CARD_HEIGHT, PAYMENT_CARD_WIDTH } from './PaymentCardItem';
import { PaymentCardItemWrapper } from './PaymentCardItemWrapper';
import {
  formatPaymentCardAccount,
  getPaymentCardStatusLabel,
  type PaymentCardStatusLabels,
} from './paymentCardTexts';

const CARD_SCALE = 0.26;

type Props = {
  paymentCard: PaymentCard;
  paymentCardStatusLabels: PaymentCardStatusLabels;
  expiresLabel: string;
  onPress: () => void;
  noBorder?: boolean;
};

const Line = (props: TextPlainProps) => (
  <TextPlain numberOfLines={1} accessibilityRole={undefined} fontSize={13} {...props} />
);

/** A card as a row of a list. */
export const PaymentCardListItem = ({
  paymentCard,
  paymentCardStatusLabels,
  expiresLabel,
  onPress,
  noBorder = false,
}: Props) => {
  const intl = useIntl();
  const { status, brandDisplayName, cardOwner, accountName } = paymentCard;
  const { foregroundColors, spotColors } = colorScheme;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      onPress={useSinglePress(onPress)}
      style={[
        styles.row,
        { borderBottomWidth: noBorder ? 0 : 1, borderColor: foregroundColors.dark.shade1 },
      ]}
    >
      <View aria-hidden style={styles.cardBox}>
        <View style={styles.card}>
          <PaymentCardItemWrapper
            paymentCard={paymentCard}
            statusLabels={paymentCardStatusLabels}
            expiresLabel={expiresLabel}
          />
        </View>
      </View>
      <View style={styles.texts}>
        <Line text={brandDisplayName} />
        <Line text={cardOwner} fontSize={14} fontWeight="bold" />
        <Line text={accountName} />
        <TextNumber
          text={formatPaymentCardAccount(intl, paymentCard)}
          accessibilityRole={undefined}
          lineItem={false}
        />
      </View>
      {status !== PaymentCardStatus.GIVEN && (
        <Line
          text={getPaymentCardStatusLabel(status, paymentCardStatusLabels)}
          color={
            status === PaymentCardStatus.BLOCKED
              ? spotColors.red.color
              : foregroundColors.dark.color
          }
          style={styles.status}
        />
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    ...styling.listItem,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 14,
  },
  cardBox: { width: PAYMENT_CARD_WIDTH * CARD_SCALE, height: PAYMENT_CARD_HEIGHT * CARD_SCALE },
  card: { transformOrigin: 'top left', transform: [{ scale: CARD_SCALE }] },
  texts: { flex: 1, marginLeft: 16, gap: 2 },
  status: { minWidth: 60, marginLeft: 16, textAlign: 'right' },
});
