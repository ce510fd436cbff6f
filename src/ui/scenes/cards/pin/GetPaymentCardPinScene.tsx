import { useLayoutEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PaymentCardKeyPayload } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { usePreventScreenCapture } from '~/platform/screenCapture/usePreventScreenCapture';
import { BottomDrawerHeader } from '~/ui/components/headers/BottomDrawerHeader';
import { OVERLAY_ROUNDED_CORNER_RADIUS } from '~/ui/components/headers/navigationSizes';
import { LoadView } from '~/ui/components/loading/LoadView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PinView } from './PinView';
import { usePin } from './usePin';

const SHEET_HEIGHT = 420;

const GetPaymentCardPin = ({ navigation, route }: SceneProps<PaymentCardKeyPayload>) => {
  const { labels, generalLabels } = useLabelProvider<'sceneTitle'>();
  const { digits, isSupported } = usePin(route.params.payload.cardCombinedKey);
  const sheetHeight = useSafeAreaInsets().bottom + SHEET_HEIGHT;
  const heightAbove = useSafeAreaFrame().height - sheetHeight;
  usePreventScreenCapture();

  useLayoutEffect(() => {
    navigation.setOptions({
      gestureDirection: 'vertical',
      gestureResponseDistance: heightAbove,
    });
  }, [navigation, heightAbove]);

  const close = () => navigation.goBack();
  return (
    <View style={styles.scene}>
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        onPress={close}
        style={styles.above}
      />
      <View
        style={[
          styles.sheet,
          { height: sheetHeight, backgroundColor: colorScheme.mutedColors.mute2.bg.color },
        ]}
      >
        {isSupported && (
          <>
            <BottomDrawerHeader
              title={labels.sceneTitle}
              onCloseButtonPress={close}
              closeButtonLabel={generalLabels.accessibilityNavigationCloseButton}
            />
            <LoadView loading={!digits}>{digits && <PinView digits={digits} />}</LoadView>
          </>
        )}
      </View>
    </View>
  );
};

/** The PIN of a card, for its owner. */
export const GetPaymentCardPinScene = sceneConnect(GetPaymentCardPin, {
  sceneType: SceneType.GET_PAYMENT_CARD_PIN,
});

const styles = StyleSheet.create({
  scene: { flex: 1 },
  above: { flex: 1 },
  sheet: {
    overflow: 'hidden',
    borderTopStartRadius: OVERLAY_ROUNDED_CORNER_RADIUS,
    borderTopEndRadius: OVERLAY_ROUNDED_CORNER_RADIUS,
  },
});
