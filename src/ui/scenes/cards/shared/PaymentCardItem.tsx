import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PaymentCard, PaymentCardStatus } from '~/api/types/cards';
import type { RootState } from '~/app/store/rootReducer';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import type { PaymentCardImages } from '~/content/dataContext/SceneRendering';
import { LinearGradient } from '~/platform/gradient/LinearGradient';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BlockedBanner } from './BlockedBanner';
import { PaymentCardContent } from './PaymentCardContent';
import { getPaymentCardStatusLabel, type PaymentCardStatusLabels } from './paymentCardTexts';

export const PAYMENT_CARD_WIDTH = 262;
export const PAYMENT_CARD_HEIGHT = 164;

type PaymentCardDescription = PaymentCardImages[string];

const selectDescription = (state: RootState, cardPlastType: string) =>
  dataContextSelector.paymentCardImages(state)?.[cardPlastType] as
    | PaymentCardDescription
    | undefined;

const getForegroundColors = (description?: PaymentCardDescription) => {
  const { commonColors, staticColors, foregroundColors } = colorScheme;
  if (!description) {
    const { color, shade5 } = commonColors.prime.fg;
    return { text: color, inactive: shade5 };
  }
  return (description.fontColor ?? 'dark') === 'dark'
    ? { text: staticColors.black.color, inactive: foregroundColors.dark.shade5 }
    : { text: staticColors.white.color, inactive: foregroundColors.light.shade5 };
};

type FaceProps = {
  description?: PaymentCardDescription;
  onPictureLost: () => void;
  children: ReactNode;
};

/** The bank's picture of this kind of card, or the colours of its brand. */
const CardFace = ({ description, onPictureLost, children }: FaceProps) => {
  if (description) {
    return (
      <View style={styles.face}>
        <ImageInaccessible
          source={{ uri: description.large }}
          onError={onPictureLost}
          style={StyleSheet.absoluteFill}
        />
        {children}
      </View>
    );
  }
  const { color, variation3 } = colorScheme.commonColors.prime.bg;
  return (
    <LinearGradient
      colors={[color, variation3]}
      start={{ x: 0, y: 0 }}
      end={{ x: 0.6, y: 1 }}
      style={styles.face}
    >
      {children}
    </LinearGradient>
  );
};

export type PaymentCardItemProps = {
  paymentCard: PaymentCard;
  statusLabels: PaymentCardStatusLabels;
  expiresLabel: string;
  hasError?: boolean;
  errorLabel?: string;
};

/** A card as it lies on the table. */
export const PaymentCardItem = ({
  paymentCard,
  statusLabels,
  expiresLabel,
  hasError = false,
  errorLabel = '',
}: PaymentCardItemProps) => {
  const bankDescription = useSelectorWithParams(selectDescription, paymentCard.cardPlastType);
  const picture = bankDescription?.large;
  const [lostPicture, setLostPicture] = useState<string>();
  // Without its picture, a card printed in white would be white all over.
  const description = picture && picture !== lostPicture ? bankDescription : undefined;
  const colors = getForegroundColors(description);
  const isBlocked = paymentCard.status === PaymentCardStatus.BLOCKED;
  return (
    // One layer: carousels move, scale and fade whole cards.
    <View style={styles.card} shouldRasterizeIOS renderToHardwareTextureAndroid>
      <CardFace description={description} onPictureLost={() => setLostPicture(picture)}>
        <PaymentCardContent
          paymentCard={paymentCard}
          expiresLabel={expiresLabel}
          color={isBlocked ? colors.inactive : colors.text}
          hasChip={!description || description.displayChip}
          errorLabel={hasError ? errorLabel : undefined}
        />
        {isBlocked && (
          <BlockedBanner text={getPaymentCardStatusLabel(paymentCard.status, statusLabels)} />
        )}
      </CardFace>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: PAYMENT_CARD_WIDTH,
    height: PAYMENT_CARD_HEIGHT,
    borderRadius: 12,
    backgroundColor: colorScheme.staticColors.white.color,
    ...createDropShadow({
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 5 },
      shadowRadius: 4,
      shadowOpacity: 0.2,
    }),
  },
  face: { flex: 1, borderRadius: 12, overflow: 'hidden' },
});
