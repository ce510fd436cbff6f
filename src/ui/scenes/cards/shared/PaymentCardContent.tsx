import { StyleSheet, View } from 'react-native';
import type { PaymentCard } from '~/api/types/cards';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import chipPicture from '../../../../../assets/pictures/payment-card/x4chip.png';
import { createCardNumberSegments, getFormattedExpirationDate } from './paymentCardTexts';

type Props = {
  paymentCard: PaymentCard;
  expiresLabel: string;
  color: string;
  hasChip?: boolean;
  errorLabel?: string;
};

const ExpiryLabel = ({ text = '', color }: { text: string | undefined; color: string }) => (
  <View>
    {text.split(/\s+/).map((word, index) => (
      <TextComp
        // biome-ignore lint/suspicious/noArrayIndexKey: equal words differ only in their position
        key={index}
        text={word.toLocaleUpperCase()}
        fontSize={4}
        color={color}
        numberOfLines={1}
        style={styles.expiryWord}
      />
    ))}
  </View>
);

/** What is printed on a card. */
export const PaymentCardContent = ({
  paymentCard,
  expiresLabel,
  color,
  hasChip,
  errorLabel,
}: Props) => {
  const text = { fontSize: 13, color, numberOfLines: 1 };
  const expiry = getFormattedExpirationDate(paymentCard.expirationDate);
  return (
    <>
      {hasChip && <ImageInaccessible source={chipPicture} tintColor={color} style={styles.chip} />}
      <View style={styles.texts}>
        <View style={styles.number}>
          {createCardNumberSegments(paymentCard.maskedCardNumber).map((segment, index) => (
            <TextPlain
              // biome-ignore lint/suspicious/noArrayIndexKey: hidden groups are alike
              key={index}
              {...text}
              text={segment}
              style={[styles.digits, styles.raised]}
            />
          ))}
        </View>
        {expiry !== '' && (
          <View style={styles.expiry}>
            <ExpiryLabel text={expiresLabel} color={color} />
            <TextPlain {...text} text={expiry} style={styles.raised} />
          </View>
        )}
        <TextPlain {...text} text={paymentCard.cardOwner} />
      </View>
      {errorLabel !== undefined && (
        <View style={styles.errorLayer}>
          <View style={styles.error}>
            <TextComp text={errorLabel} fontSize={9} numberOfLines={1} style={styles.errorText} />
          </View>
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  chip: { position: 'absolute', top: 58, left: 27, width: 30, height: (30 * 23) / 26 },
  texts: { position: 'absolute', top: 90, left: 27, right: 10 },
  number: { flexDirection: 'row', gap: 10 },
  digits: { letterSpacing: 2 },
  raised: {
    textShadowColor: 'rgba(0, 0, 0, 0.4)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 1,
  },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6, marginLeft: 72 },
  expiryWord: { letterSpacing: 1 },
  errorLayer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  error: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: colorScheme.staticColors.white.color,
    boxShadow: '0 5px 4px rgba(0, 0, 0, 0.2)',
  },
  errorText: { letterSpacing: 1 },
});
