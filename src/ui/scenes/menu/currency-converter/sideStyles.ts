import { StyleSheet } from 'react-native';

const SELECTOR_WIDTH = 80;

/** Both halves of the converter. */
export const sideStyles = StyleSheet.create({
  side: { flexDirection: 'row', alignItems: 'center' },
  selector: { width: SELECTOR_WIDTH, alignItems: 'flex-start', paddingLeft: 20 },
  content: { flexGrow: 1, flexShrink: 1 },
  /** Keeps the amount in the middle of the screen, and gives way to a long one. */
  balance: { flexBasis: SELECTOR_WIDTH, flexShrink: 1e6, minWidth: 20 },
});
