import { StyleSheet, View, type ViewProps } from 'react-native';
import { RoomBelowContext, useRoomBelow } from './roomBelow';

/** For what fills a screen down to its edge, and keeps the home bar of a phone free by itself. */
export const DownToEdge = ({ style, ...viewProps }: ViewProps) => (
  <RoomBelowContext value={0}>
    <View {...viewProps} style={[styles.fill, { marginBottom: -useRoomBelow() }, style]} />
  </RoomBelowContext>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
