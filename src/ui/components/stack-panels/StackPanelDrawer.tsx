import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInert } from '~/platform/inert/useInert';
import { type PanelConfiguration, type PanelRecord, PositionState } from './PanelConfiguration';
import { PanelSummaryContext } from './PanelSummaryContext';
import { PanelView } from './PanelView';
import { getPanelKey } from './panelPositions';
import { usePanelController } from './usePanelController';

type Props<Configuration extends PanelConfiguration> = {
  /** The panel that is being filled. */
  currentIndex: number;
  /** The last panel that has been filled. */
  completedIndex: number;
  panelConfigurations: readonly Configuration[];
  renderPanel: (
    panel: PanelRecord<Configuration>,
    headerPressEnabled: boolean,
    pressPanel: (index: number) => void,
  ) => ReactNode;
  /** The customer wants to go to this panel; the form answers with new indexes. */
  onChange: (panel: PanelRecord<Configuration>, index: number) => void;
  headerPressEnabled: (panel: PanelRecord<Configuration>) => boolean;
  /** For a form that draws its first panel behind the drawer. */
  disablePointerEventsForIndexZero?: boolean;
  /** Shows filled panels after the current one as slivers. */
  collapsedStackEnabled?: boolean;
  /** What screen readers say of the way to a panel. */
  accessibilityPanelNavigationLabel: (key: string) => string;
};

type LayerProps = { isPast: boolean; isUntouchable: boolean; children: ReactNode };

const PanelLayer = ({ isPast, isUntouchable, children }: LayerProps) => (
  <View
    ref={useInert(isUntouchable || isPast)}
    aria-hidden={isPast}
    style={[StyleSheet.absoluteFill, isUntouchable ? styles.untouchable : styles.passing]}
  >
    {children}
  </View>
);

/** A form of several steps, drawn as a stack of panels. */
export const StackPanelDrawer = <Configuration extends PanelConfiguration>({
  currentIndex,
  completedIndex,
  panelConfigurations,
  renderPanel,
  onChange,
  headerPressEnabled,
  disablePointerEventsForIndexZero = false,
  collapsedStackEnabled = false,
  accessibilityPanelNavigationLabel,
}: Props<Configuration>) => {
  const panels = usePanelController(panelConfigurations, currentIndex, completedIndex);
  const [summaries, setSummaries] = useState<Readonly<Record<string, string>>>({});

  const pressPanel = (index: number) => {
    const pressed = panels[index];
    const isCollapsed = collapsedStackEnabled && pressed?.positionState === PositionState.STACKED;
    const target = isCollapsed
      ? panels.findLast(({ positionState }) => positionState === PositionState.STACKED)
      : pressed;
    if (target) {
      onChange(target, target.index);
    }
  };

  return (
    <View style={[StyleSheet.absoluteFill, styles.passing]}>
      {panels.map((panel) => {
        const isPressEnabled = headerPressEnabled(panel);
        return (
          <PanelLayer
            key={getPanelKey(panel.key, panel.index)}
            isPast={panel.index < currentIndex}
            isUntouchable={disablePointerEventsForIndexZero && panel.index === 0}
          >
            {panel.positionState === PositionState.INACTIVE ? null : (
              <PanelView
                panel={panel}
                currentIndex={currentIndex}
                headerPressEnabled={isPressEnabled}
                collapsedStackEnabled={collapsedStackEnabled}
                pressPanel={pressPanel}
                getNavigationLabel={accessibilityPanelNavigationLabel}
                summaries={summaries}
              >
                <PanelSummaryContext
                  value={(summary) => setSummaries((all) => ({ ...all, [panel.key]: summary }))}
                >
                  {renderPanel(panel, isPressEnabled, pressPanel)}
                </PanelSummaryContext>
              </PanelView>
            )}
          </PanelLayer>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
});
