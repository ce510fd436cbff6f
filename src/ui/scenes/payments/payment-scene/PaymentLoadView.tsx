import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = { isLoading: boolean; children?: ReactNode };

/** Shows the payment once there is what it needs. */
export const PaymentLoadView = ({ isLoading, children }: Props) => {
  const { bg, fg } = colorScheme.commonColors.payment;
  return (
    <View style={[styles.fill, { backgroundColor: bg.color }]}>
      <View style={[StyleSheet.absoluteFill, styles.spinner]}>
        <LoaderSpinner loading={isLoading} colorTheme={fg.theme} />
      </View>
      <TransitionFade
        show={!isLoading}
        durationIn={160}
        durationOut={160}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </TransitionFade>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  spinner: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
