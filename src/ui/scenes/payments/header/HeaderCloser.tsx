import { StyleSheet } from 'react-native';
import { CrossFader } from '~/ui/components/animation/CrossFader';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import { usePaymentRouteParams } from './usePaymentRouteParams';

/** Closes the payment; not while it is sent. */
export const HeaderCloser = ({ onPress }: { onPress: () => void }) => {
  const { screenReady = false, showCloser = true, coverPanelActive } = usePaymentRouteParams();
  const { accessibilityButtonClosePayment } = usePaymentLabels();
  const { mutedColors, commonColors } = colorScheme;

  const renderCloser = (color: string) => (
    <HeaderCloserN5
      color={color}
      disabled={!showCloser}
      onPress={onPress}
      accessibilityLabel={accessibilityButtonClosePayment}
    />
  );
  return (
    <TransitionFade show={screenReady}>
      <FadeGroup show={showCloser}>
        <CrossFader
          toggle={Boolean(coverPanelActive)}
          renderSlotA={() => renderCloser(mutedColors.mute1.fg.color)}
          renderSlotB={() => renderCloser(commonColors.payment.fg.color)}
          style={styles.closer}
        />
      </FadeGroup>
    </TransitionFade>
  );
};

const styles = StyleSheet.create({ closer: { height: NAVIGATION_BAR_HEIGHT, width: 80 } });
