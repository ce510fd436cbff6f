import type { TextStyle } from 'react-native';

type BrowserStyle = TextStyle & { fieldSizing?: string; outlineStyle?: string };

/** The field around an input shows the focus already. */
export const withoutOutline = { outlineStyle: 'none' } as BrowserStyle;

/** An input of several lines grows with its text, as it does on phones. */
export const growingWithText: BrowserStyle = { fieldSizing: 'content' };
