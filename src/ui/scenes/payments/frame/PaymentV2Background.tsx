import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';

export const PaymentV2Background = ({ children }: { children?: ReactNode }) => (
  <View style={styles.fill} testID={SceneType.PAYMENT_ROOT}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
