import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** How a record row is drawn on the background of a colour pair. */
export const getListRowRecordStandardColorProps = ({ fg }: ColorPairBrandVariation) => ({
  colorTextGroup: fg.color,
  color: fg.color,
  subtitleColor: fg.color,
  borderColor: fg.shade2,
  requiredAsteriskColor: fg.theme === 'light' ? fg.color : colorScheme.actionColors.action.bg.color,
});
