import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const BOLD_INPUT_HEIGHT = 76;

export const boldInputShadow = createDropShadow(
  {
    shadowColor: colorScheme.staticColors.black.color,
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 4,
    shadowOpacity: 0.26,
  },
  { elevation: 2 },
);
