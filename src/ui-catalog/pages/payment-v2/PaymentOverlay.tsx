import { StyleSheet, View } from 'react-native';
import { IconN112Button } from '~/ui/components/buttons/IconN112Button';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentDKContainer } from '~/ui/scenes/payments/danish/PaymentDKContainer';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

type Props = { payload: PaymentPayload; onClose: () => void };

export const PaymentOverlay = ({ payload, onClose }: Props) => (
  <View style={styles.cover}>
    <PaymentDKContainer payload={payload} bankDays={[]} />
    <IconN112Button
      name="close"
      accessibilityLabel="Close"
      color={colorScheme.staticColors.white.color}
      onPress={onClose}
      style={styles.close}
    />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  close: { position: 'absolute', top: 10, right: 10 },
});
