import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type PanelRecord, PositionState } from '~/ui/components/stack-panels/PanelConfiguration';
import { usePanelSummary } from '~/ui/components/stack-panels/PanelSummaryContext';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { HeaderDescriptionRow } from '../../panels/HeaderDescriptionRow';
import { HeaderTradePanel } from '../../panels/HeaderTradePanel';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  variation: 'variation1' | 'variation2' | 'variation3';
  /** Sums up what was chosen, once something is. */
  summary?: readonly { readonly label: string; readonly value?: string }[];
  children?: ReactNode;
};

/** A step of a trade of funds. */
export const FundPanel = ({ panel, isEnabled, variation, summary = [], children }: Props) => {
  const { labels } = useLabelProvider<'submitPanel'>(SceneType.FUND_TRADE);
  const { positionState, headerHeight } = panel;
  usePanelSummary(summary);
  const isNext = positionState === PositionState.NEXTUP || positionState === PositionState.INACTIVE;
  return (
    <StackPanelStandard color={colorScheme.commonColors.investment.bg[variation]}>
      {/* Beneath the body, which takes the touches where both lie. */}
      <HeaderTradePanel enabled={isEnabled} text={labels.submitPanel} isNext={isNext}>
        <View style={[styles.summary, { height: headerHeight }]}>
          {summary.map((row) => (
            <HeaderDescriptionRow key={row.label} {...row} />
          ))}
        </View>
      </HeaderTradePanel>
      <TransitionFade
        show={!isNext}
        style={[styles.body, { paddingTop: summary.length > 0 ? headerHeight + 20 : 30 }]}
      >
        {children}
      </TransitionFade>
    </StackPanelStandard>
  );
};

const styles = StyleSheet.create({
  summary: { justifyContent: 'center', gap: 6, paddingHorizontal: 20 },
  // Room to scroll clear of the panels and the swipe that wait at the bottom.
  body: { paddingBottom: 220 },
});
