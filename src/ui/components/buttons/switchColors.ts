import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** The track and the knob, each while off and while on. */
export type SwitchColorConfig = {
  readonly backgroundColor: string;
  readonly backgroundColorActive: string;
  readonly tapColor: string;
  readonly tapColorActive: string;
};

export const getDefaultSwitchColors = (): SwitchColorConfig => ({
  backgroundColor: colorScheme.foregroundColors.dark.shade2,
  backgroundColorActive: colorScheme.actionColors.action.bg.color,
  tapColor: colorScheme.actionColors.action.bg.color,
  tapColorActive: colorScheme.staticColors.white.color,
});

/** For a switch on the background of a colour pair. */
export const getSwitchStandardColorConfigation = ({
  bg,
  fg,
}: Pick<ColorPairBrandVariation, 'bg' | 'fg'>): SwitchColorConfig => ({
  backgroundColor: bg.variation1,
  backgroundColorActive: fg.color,
  tapColor: fg.color,
  tapColorActive: bg.color,
});
