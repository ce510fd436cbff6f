import { StyleSheet } from 'react-native';
import { closeOverlayButtonId } from '~/core/functionalTestIds';
import { CrossFader } from '~/ui/components/animation/CrossFader';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentRouteParams } from './usePaymentRouteParams';

/** Closes the payment; not while it is sent. */
export const HeaderCloser = ({ onPress }: { onPress: () => void }) => {
  const {
    screenReady = false,
    showCloser = true,
    coverPanelActive = false,
  } = usePaymentRouteParams();
  const { accessibilityButtonClosePayment } = usePaymentLabels();
  const { mutedColors, commonColors } = colorScheme;
  const { payment } = commonColors;

  const renderCloser = (color: string, isShown: boolean, groundColor?: string) => (
    <HeaderCloserN5
      color={color}
      groundColor={groundColor}
      disabled={!showCloser}
      testID={isShown ? closeOverlayButtonId : undefined}
      onPress={onPress}
      accessibilityLabel={accessibilityButtonClosePayment}
    />
  );
  return (
    <TransitionFade show={screenReady}>
      <FadeGroup show={showCloser}>
        <CrossFader
          toggle={coverPanelActive}
          renderSlotA={() => renderCloser(mutedColors.mute1.fg.color, coverPanelActive)}
          renderSlotB={() => renderCloser(payment.fg.color, !coverPanelActive, payment.bg.color)}
          style={styles.closer}
        />
      </FadeGroup>
    </TransitionFade>
  );
};

const styles = StyleSheet.create({ closer: { height: NAVIGATION_BAR_HEIGHT, width: 80 } });
