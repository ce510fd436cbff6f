import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

/** The amount's panel shows the title to everybody else. */
export const PaymentHeaderTitle = () => {
  const { sceneTitle } = usePaymentLabels();
  return (
    <ScreenReaderConditional.On>
      <HeaderTitle title={sceneTitle} color={colorScheme.commonColors.payment.fg.color} />
    </ScreenReaderConditional.On>
  );
};
