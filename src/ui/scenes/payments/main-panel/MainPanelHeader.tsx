import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { PanelHeader } from '~/ui/components/stack-panels/PanelHeader';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { getMainHeaderHeight } from './mainPanelSizes';

/** Below the scene's title. */
const TYPE_TITLE_OFFSET = 44;

type Props = {
  /** The navigator's header has it for those who hear it. */
  sceneTitle?: string;
  /** The kind of payment. */
  title: string;
  showTitle: boolean;
  amountText: string;
  showAmount: boolean;
};

/** What is seen of the amount while other panels lie over it. */
export const MainPanelHeader = ({
  sceneTitle,
  title,
  showTitle,
  amountText,
  showAmount,
}: Props) => {
  const labels = usePaymentLabels();
  const { top } = useSafeAreaInsets();
  const { color } = colorScheme.commonColors.payment.fg;
  return (
    <View style={{ height: getMainHeaderHeight(top) }}>
      {sceneTitle && (
        <View style={[styles.line, { top }]}>
          <HeaderTitle title={sceneTitle} color={color} />
        </View>
      )}
      <TransitionFade show={showTitle} style={[styles.line, { top: top + TYPE_TITLE_OFFSET }]}>
        <TextPlain text={title} fontSize={14} color={color} style={styles.type} />
      </TransitionFade>
      <View style={styles.amount}>
        <PanelHeader show={showAmount} rows={[{ label: labels.amount, value: amountText }]} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  type: { textAlign: 'center' },
  amount: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 68 },
});
