import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const black = { shadowColor: 'black', shadowOpacity: 0.12 };

export const communicationStyles = {
  shadowMessage: createDropShadow(
    { ...black, shadowRadius: 5, shadowOffset: { width: 0, height: 2 } },
    { elevation: 1 },
  ),
  get shadowInput() {
    return createDropShadow(
      { ...black, shadowRadius: 3, shadowOffset: { width: 0, height: 1 } },
      { borderWidth: 1, borderColor: colorScheme.foregroundColors.dark.shade2 },
    );
  },
};
