import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import type { PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';
import { getPanelKey } from '~/ui/components/stack-panels/panelPositions';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { type ForeignFormDescriptionKeys, hasSectionErrors } from './foreignFormSections';
import type { ForeignPanelProps } from './PaymentSharedForeignPanelAccountFrom';
import type { ForeignRowProps } from './rows/ForeignRowProps';

export type ForeignInfoPanelProps = ForeignPanelProps & ForeignRowProps & { currentIndex: number };

type Row = readonly [section: ForeignFormDescriptionKeys, row: ReactNode];

type Props = Pick<ForeignInfoPanelProps, 'panel' | 'isEnabled' | 'currentIndex'> & {
  /** Shown while another panel is open. */
  headerRows: readonly PanelHeaderLine[];
  rows: readonly Row[];
  /** Drawn below the rows. */
  children?: ReactNode;
};

/** A row grows when it is marked. */
const ROOM_FOR_MARK = 40;

const subscription = { submitErrors: true };

/** On a low screen, what the customer has missed may lie under the panel that they wanted to open. */
const useScrollToMissedRow = (panel: PanelRecord, rows: readonly Row[], isCurrent: boolean) => {
  const { submitErrors } = useFormState({ subscription });
  const { height } = useSafeAreaFrame();
  const rowEnds = useRef(new Map<ForeignFormDescriptionKeys, number>());

  const showMissedRow = useEffectEvent(() => {
    const missed = rows.find(([section]) => hasSectionErrors(section, submitErrors));
    if (!isCurrent || !missed) {
      return;
    }
    const { key, index, headerOffsetY, panelConfigurations, scrollRefs } = panel;
    const end = headerOffsetY + (rowEnds.current.get(missed[0]) ?? 0) + ROOM_FOR_MARK;
    const visibleEnd = height - (panelConfigurations[index + 1]?.nextupHeight ?? 0);
    scrollRefs
      .get(getPanelKey(key, index))
      ?.scrollTo({ y: Math.max(0, end - visibleEnd), animated: true });
  });
  useEffect(() => {
    if (submitErrors) {
      showMissedRow();
    }
  }, [submitErrors]);

  return (section: ForeignFormDescriptionKeys, end: number) => {
    rowEnds.current.set(section, end);
  };
};

/** A panel of boxes, each of which opens what changes it. */
export const ForeignInfoPanel = ({
  panel,
  isEnabled,
  currentIndex,
  headerRows,
  rows,
  children,
}: Props) => {
  const isCurrent = panel.index === currentIndex;
  const noteRowEnd = useScrollToMissedRow(panel, rows, isCurrent);
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={isCurrent ? undefined : headerRows}
      color={colorScheme.commonColors.payment.bg.variation3}
    >
      <View style={styles.rows}>
        {rows.map(([section, row]) => (
          <View
            key={section}
            onLayout={({ nativeEvent: { layout } }) =>
              noteRowEnd(section, layout.y + layout.height)
            }
          >
            {row}
          </View>
        ))}
        {children}
      </View>
    </PaymentPanel>
  );
};

/** Below the handle of the panel. */
const styles = StyleSheet.create({ rows: { paddingTop: 40 } });
