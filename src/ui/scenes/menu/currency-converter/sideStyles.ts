import { StyleSheet } from 'react-native';

/** Both halves of the converter. */
export const sideStyles = StyleSheet.create({
  side: { flexDirection: 'row', alignItems: 'center' },
  selector: { width: 80, alignItems: 'flex-start', paddingLeft: 20 },
  content: { flex: 1, paddingRight: 20 },
});
