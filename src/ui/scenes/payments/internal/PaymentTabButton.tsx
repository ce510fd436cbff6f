import { Dimensions } from 'react-native';
import { TabButton } from '~/ui/components/buttons/TabButton';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PAYMENT_TAB_BUTTON_HEIGHT } from './paymentTabSizes';

const NARROW_WINDOW = 375;
const paddingHorizontal = Dimensions.get('window').width < NARROW_WINDOW ? 5 : 18;

type Props = { title: string; active: boolean; onPress: () => void };

/** One of the kinds of payments, or of receivers, to choose from. */
export const PaymentTabButton = (props: Props) => {
  const { fg, bg } = colorScheme.commonColors.payment;
  return (
    <TabButton
      {...props}
      paddingHorizontal={paddingHorizontal}
      activeBackgroundColor={bg.variation3}
      activeColor={fg.color}
      inactiveColor={fg.color}
      style={{ height: PAYMENT_TAB_BUTTON_HEIGHT }}
    />
  );
};
