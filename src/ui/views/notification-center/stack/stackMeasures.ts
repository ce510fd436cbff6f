import type { DimensionValue } from 'react-native';
import { platformSelect } from '~/ui/components/layout/platformSelect';

/** Stays free above the list: its buttons have room there, below the phone's status bar. */
export const getTopAreaHeight = (topInset: number) => Math.max(70, topInset + 46);

/** From the bottom of the screen to the top of the stack. */
export const STACKHEIGHT = platformSelect({ ios: 208, android: 228, web: 228 });

export const CARD_HEIGHT = 106;
/**
 * On phones, a scroll view takes all touches within its bounds: as a stack, it ends above the tab bar, and
 * the cards are drawn beyond it. Browsers would cut them off there, but let touches through.
 */
export const STACK_MAX_HEIGHT = platformSelect<DimensionValue>({
  ios: CARD_HEIGHT,
  android: CARD_HEIGHT,
  web: '100%',
});
/** From card to card in the list. */
export const SLOT_HEIGHT = 120;
export const VISIBLE_CARDS = 4;
