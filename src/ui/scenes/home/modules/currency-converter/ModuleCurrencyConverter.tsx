/*
 * Shows a card with a few currencies that opens the currency converter when pressed. The previews
 * come from the module's content and are split into two columns under the standard header. The
 * whole card is one button, named by its header, and the previews are hidden from screen readers.
 * The module's configuration turns the shared element off, so the container adds no button of its
 * own around this one.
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
import { type CurrencyPreview, CurrencyPreviewBadge } from './CurrencyPreviewBadge';

/**
 * Per column; with two columns, at most eight previews are shown.
 */
const ROWS = 4;

type Descriptor = { textHeader: string; currencyPreviews?: readonly CurrencyPreview[] | null };

/** Leads to the currency converter. */
export const ModuleCurrencyConverter = ({ testID, ...props }: DashboardModuleProps) => {
  // Only the closed height is needed, as this card does not grow.
  const { semiHeight } = useSharedModuleLayoutProps(
    getModuleSize(props.cardSizeUni, DashboardModuleSizes.SEMI),
    props.containerHeight,
  );
  const { textHeader, currencyPreviews } = useModuleDescriptor<Descriptor>(
    DashboardModuleType.CURRENCY_CONVERTER,
  );
  const { navigateOverlayRequest } = useAppNavigation();
  // Goes through the single press hook rather than straight to the touchable, as the press opens
  // an overlay.
  const openConverter = useSinglePress(() =>
    navigateOverlayRequest(SceneProcedures.currencyConverter()),
  );
  // A height of exactly 300 still counts as high. A low card gets smaller badges and centres its
  // columns.
  const isLow = semiHeight < 300;
  // Six previews give a column of four and one of two; a ninth is dropped. Missing or null
  // previews give two empty columns, and the card still works as a button.
  const columns = [0, ROWS].map((start) => currencyPreviews?.slice(start, start + ROWS) ?? []);
  // The test id is taken out of the other props and set on the touchable, the element that reacts
  // to a press.
  return (
    <ModuleStandardContainer {...props}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={textHeader}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        onPress={openConverter}
        style={styles.fill}
        testID={testID}
      >
        <ModuleStandardHeader semiHeight={semiHeight} title={textHeader} />
        <View
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={[styles.columns, isLow && styles.centred]}
        >
          {columns.map((previews, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its position
            <View key={column}>
              {previews.map((preview) => (
                <CurrencyPreviewBadge
                  key={preview.countryCode}
                  preview={preview}
                  badgeSize={isLow ? 'extra-tiny' : 'small'}
                />
              ))}
            </View>
          ))}
        </View>
      </TouchableOpacity>
    </ModuleStandardContainer>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  columns: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
  centred: { alignItems: 'center', paddingBottom: '5%' },
});
