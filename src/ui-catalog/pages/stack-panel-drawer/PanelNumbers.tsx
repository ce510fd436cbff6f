import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TextComp } from '~/ui/components/text/TextComp';

/** What the drawer has worked out for a panel. */
export const PanelNumbers = ({ panel, color }: { panel: PanelRecord; color: string }) =>
  [
    `positionState: ${panel.positionState}`,
    `headerHeight: ${panel.headerHeight}`,
    `nextupHeight: ${panel.nextupHeight}`,
    String(panel.index),
  ].map((text) => <TextComp key={text} text={text} fontSize={11} color={color} />);
