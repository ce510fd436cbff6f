import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Header } from './Header';
import { PanelRows } from './PanelRows';

type Props = { panel: PanelRecord; isEnabled: boolean; color?: string };

export const Panel2 = ({
  panel,
  isEnabled,
  color = colorScheme.commonColors.dashboard.bg.variation2,
}: Props) => (
  <StackPanelStandard color={color}>
    <Header panel={panel} enabled={isEnabled} />
    <PanelRows panel={panel} />
  </StackPanelStandard>
);
