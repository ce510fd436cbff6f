import type { TextStyle } from 'react-native';
import { platformSelect } from '~/ui/components/layout/platformSelect';

type BrowserStyle = TextStyle & { fieldSizing?: string; outlineStyle?: string };

/** The field around an input shows the focus already. Phones draw no outline and know no "none". */
export const withoutOutline = platformSelect<BrowserStyle>({
  ios: {},
  android: {},
  web: { outlineStyle: 'none' } as BrowserStyle,
});

/** An input of several lines grows with its text, as it does on phones. */
export const growingWithText: BrowserStyle = { fieldSizing: 'content' };
