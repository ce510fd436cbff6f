import { colorScheme } from '~/ui/components/theme/colorScheme';
import { createDropShadow } from './createDropShadow';

export const PAYMENT_BOX_ITEM_STANDARD_HEIGHT = 88;

/** Measures that lists, forms and scenes share. */
export const styling = {
  listItem: { paddingHorizontal: 30 },
  listItemSmall: { paddingHorizontal: 16 },
  fieldTextInput: { paddingHorizontal: 30 },
  sceneMarginSmall: 28,
  sceneMarginLarge: 42,
  boxItemBorderWidth: 2,
  boxItemDropShadow: createDropShadow({
    shadowColor: colorScheme.staticColors.black.color,
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 4,
    shadowOpacity: 0.26,
  }),
} as const;
