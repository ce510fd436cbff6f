/*
 * Shows the chosen picture with its send button, and later the response, inside the approval
 * container that other payments share. swipeApproveState decides which of the two layers can be
 * used: the picture in BUTTON_IDLE, the response in SUCCESS, and neither in the states between.
 * The container calls back with animation values, which are passed on to the content and the card.
 * The state itself is owned by the caller, and this component just reports presses and the end of
 * an animation.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { PaymentApproveContainer } from '~/ui/scenes/payments/shared/approve-container/PaymentApproveContainer';
import { PaymentApproveContainerWrapper } from '~/ui/scenes/payments/shared/approve-container/PaymentApproveContainerWrapper';
import { PaymentApproveContentAnimationView } from '~/ui/scenes/payments/shared/approve-container/PaymentApproveContentAnimationView';
import { getImagePlace } from './imagePlace';
import { PaymentSaveCard } from './PaymentSaveCard';
import { ScanPayImage } from './ScanPayImage';
import type { BillPicture } from './useScanPay';
import { useScanPayLabels } from './useScanPayLabels';

/** A window of at most this height has no room for the response's picture. */
const LOW_WINDOW = 800;

/**
 * The image size is the size of the camera preview, not of the smaller picture on show; the place
 * of the picture is worked out from it.
 */
type Props = {
  imageContainerValue: SharedValue<number>;
  imageWidth: number;
  imageHeight: number;
  /**
   * Undefined while there is no picture. The layer is drawn even then, with an empty sheet in
   * place of the picture.
   */
  image?: BillPicture;
  swipeApproveState: SwipeApproveState;
  onRemoveImage: () => void;
  /**
   * Handed on to the container unchanged; the scene uses it to go back to the camera.
   */
  onUndeterminedAnimationComplete: () => void;
  /**
   * Returns a promise, which goes to the approval container as its onSwipeApprove.
   */
  onSendImageButtonPress: () => Promise<void>;
  onExitPayment: () => void;
  onAdditionalScanPayPress: () => void;
};

/** The picture of a bill with the button that sends it, and then what the bank makes of it. */
export const ScanPayApprove = ({
  imageContainerValue,
  imageWidth,
  imageHeight,
  image,
  swipeApproveState,
  onRemoveImage,
  onUndeterminedAnimationComplete,
  onSendImageButtonPress,
  onExitPayment,
  onAdditionalScanPayPress,
}: Props) => {
  const labels = useScanPayLabels();
  // The test against LOW_WINDOW is strict: a window of 800 points gets no icon, one of 801 does.
  const windowHeight = useSafeAreaFrame().height;
  // Gets false until the state is SUCCESS and the title from then on, so a screen reader user
  // learns of the response without having to find the card.
  useAnnouncement(swipeApproveState === SwipeApproveState.SUCCESS && labels.responseTitle);
  // Both are drawn all the time, and neither may stop a bill that is being sent.
  const contentLayer = useHiddenLayer(swipeApproveState !== SwipeApproveState.BUTTON_IDLE);
  // Called up here and not in renderResponse, as hooks have to run in the component's own body, in
  // the same order at each render. The same holds for contentLayer and renderContent.
  const responseLayer = useHiddenLayer(swipeApproveState !== SwipeApproveState.SUCCESS);
  return (
    <PaymentApproveContainerWrapper>
      <PaymentApproveContainer
        swipeApproveText=""
        buttonLabel={labels.sendButtonLabel}
        approvalState={swipeApproveState}
        onSwipeApprove={onSendImageButtonPress}
        onExitPayment={onExitPayment}
        onUndeterminedAnimationComplete={onUndeterminedAnimationComplete}
        renderContent={(sceneEntering, content) => (
          <PaymentApproveContentAnimationView
            sceneEnteringAnimation={sceneEntering}
            contentAnimation={content}
          >
            <View {...contentLayer} style={{ height: imageHeight }}>
              <View style={[styles.newScan, { height: getImagePlace(imageHeight).newScanHeight }]}>
                <ButtonShy
                  title={labels.newScanButtonLabel}
                  type="action"
                  onPress={onRemoveImage}
                />
              </View>
              <ScanPayImage
                imageContainerValue={imageContainerValue}
                imageWidth={imageWidth}
                imageHeight={imageHeight}
                uri={image?.uri}
              />
            </View>
          </PaymentApproveContentAnimationView>
        )}
        renderResponse={(response) => (
          <View {...responseLayer} style={StyleSheet.absoluteFill}>
            <PaymentSaveCard
              responseAnimation={response}
              icon="bell"
              cardTitle={labels.responseTitle}
              cardBody={labels.responseBody}
              cardStyle={styles.response}
              buttons={[{ title: labels.responseButtonLabel, onPress: onAdditionalScanPayPress }]}
              showIcon={windowHeight > LOW_WINDOW}
            />
          </View>
        )}
      />
    </PaymentApproveContainerWrapper>
  );
};

/**
 * The strip with the button for a new scan sits at the bottom of the picture's box. Its height
 * comes from getImagePlace, as do the scale and shift of the picture, so the strip and the picture
 * have to be changed together. The picture is drawn after the strip and would cover the button if
 * it took touches.
 */
const styles = StyleSheet.create({
  newScan: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  response: { minHeight: 200 },
});
