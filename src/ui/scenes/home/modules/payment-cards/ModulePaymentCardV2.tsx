/*
 * Shows a drawn card in place of the customer's own, with one button around title and drawing that
 * opens the overview of payment cards. The component asks for no card data itself: its title comes
 * from the content, and its sizes follow from the shared layout.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import {
  type DashboardModuleProps,
  DashboardModuleSizes,
  DashboardModuleType,
  getModuleSize,
} from '~/ui/scenes/home/modules/DashboardModule';
import { useSharedModuleLayoutProps } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { ModuleStandardContainer } from '~/ui/scenes/home/modules/frame/ModuleStandardContainer';
import { ModuleStandardHeader } from '~/ui/scenes/home/modules/frame/ModuleStandardHeader';
import { useModuleDescriptor } from '~/ui/scenes/home/modules/frame/useModuleDescriptor';
import { CreditCard } from './CreditCard';

/** Leads to the customer's payment cards. */
export const ModulePaymentCardV2 = (props: DashboardModuleProps) => {
  // The same measure as in the other card module, so both get the same header at the same height.
  // On a screen 390 wide, a module of 240 gives (240 - 20) / (330 / 390) = 260, the lowest value
  // with a Medium header.
  const { semiHeight } = useSharedModuleLayoutProps(
    getModuleSize(props.cardSizeUni, DashboardModuleSizes.SEMI),
    props.containerHeight,
  );
  // Both card modules share one entry of the content.
  const { textHeader } = useModuleDescriptor<{ textHeader: string }>(
    DashboardModuleType.PAYMENT_CARD,
  );
  const { navigateOverlayRequest } = useAppNavigation();
  const openCards = useSinglePress(() =>
    navigateOverlayRequest(SceneProcedures.paymentCardsOverviewScene(true)),
  );
  // The title doubles as the button's label, since the whole area acts as one control. The header
  // gets no `openValue`, so its title never moves.
  return (
    <ModuleStandardContainer {...props}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={textHeader}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        onPress={openCards}
        style={styles.fill}
      >
        <ModuleStandardHeader semiHeight={semiHeight} title={textHeader} />
        <View style={styles.card}>
          <CreditCard moduleHeight={semiHeight} />
        </View>
      </TouchableOpacity>
    </ModuleStandardContainer>
  );
};

/**
 * The button fills its container, and the card area takes what the header leaves, with the drawing
 * in its middle.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
