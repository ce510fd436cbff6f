import { StyleSheet, TouchableOpacity } from 'react-native';
import type { AmountWithCurrency } from '~/api/types/money';
import { useIntl } from '~/content/formatting/useIntl';
import { ACTIVE_OPACITY, DISABLED_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { Spinner } from '~/ui/components/loading/Spinner';
import { cardShadow } from '~/ui/components/scene/BoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { useInvestBoxLayout } from '~/ui/scenes/investment/overview/boxes/useInvestBoxLayout';

type Props = {
  totalAmount?: AmountWithCurrency;
  totalAmountLabel: string;
  onPress: () => void;
  loading: boolean;
};

/** What all investments are worth together; a press splits it by owner. */
export const CustodiesMarketValue = ({
  totalAmount,
  totalAmountLabel,
  onPress,
  loading,
}: Props) => {
  const { boxWidth } = useInvestBoxLayout();
  const { formatCurrency } = useIntl();
  const { bg, fg } = colorScheme.commonColors.investment;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      disabled={!totalAmount}
      onPress={onPress}
      style={[
        styles.card,
        cardShadow,
        { width: boxWidth, backgroundColor: bg.color },
        !totalAmount && { opacity: DISABLED_OPACITY_SUBTLE },
      ]}
    >
      <TextPlain text={totalAmountLabel} fontSize={13} color={fg.color} style={styles.label} />
      <TransitionFade show={!loading} style={styles.amount}>
        {totalAmount && (
          <>
            <TextPlain
              text={formatCurrency(totalAmount.amount, totalAmount.currencyCode)}
              fontSize={13}
              fontWeight="black"
              color={fg.color}
            />
            <TextPlain
              text={totalAmount.currencyCode}
              fontSize={13}
              color={fg.color}
              style={styles.currency}
            />
          </>
        )}
      </TransitionFade>
      <FadeGroup show={loading} style={styles.spinner}>
        <Spinner type={SpinnerAnimations.SECONDARY_SPINNER} size="small" colorTheme={fg.theme} />
      </FadeGroup>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    minHeight: 60,
    paddingHorizontal: 20,
    borderRadius: 12,
  },
  label: { flex: 1 },
  amount: { flexDirection: 'row' },
  currency: { marginLeft: 5 },
  spinner: { position: 'absolute', right: 15, top: 0, bottom: 0, justifyContent: 'center' },
});
