import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { PaymentCardSlider } from './PaymentCardSlider';
import { WalletIcon } from './WalletIcon';

type Props = Omit<ComponentProps<typeof PaymentCardSlider>, 'height' | 'renderItem'>;

/** The wallets that hold the card in front. */
export const PaymentCardWalletCarousel = (props: Props) => (
  <PaymentCardSlider
    {...props}
    height={40}
    renderItem={({ enrollments }) => (
      <View style={styles.row}>
        {enrollments.map((type) => (
          <WalletIcon key={type} type={type} />
        ))}
      </View>
    )}
  />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
