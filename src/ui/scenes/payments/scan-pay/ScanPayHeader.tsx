/*
 * Provides the title, back button and close button of the scene's header, all three steered by
 * scanPayState. With the camera they are white on black, otherwise dark. Titles are stacked and
 * faded, and the two buttons cross-fade between a white and a dark copy. While a bill is sent
 * there is no title and no way to close, but the back button remains.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { closeOverlayButtonId } from '~/core/functionalTestIds';
import { CrossFader } from '~/ui/components/animation/CrossFader';
import { HeaderBackN5 } from '~/ui/components/headers/HeaderBackN5';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { NAVIGATION_BAR_HEIGHT, NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { ScanPayState } from './ScanPayState';
import { useScanPayLabels } from './useScanPayLabels';

/**
 * Kept free on both sides of the title, so that it stays centred and clear of the buttons.
 */
const CLOSER_WIDTH = 80;
/** Until the one before has gone. */
const TITLE_DELAY = 600;

/**
 * Undefined until the scene has set its param. No title matches then, and the close button stays
 * hidden.
 */
type Props = { scanPayState?: ScanPayState };

export const ScanPayHeaderTitle = ({ scanPayState }: Props) => {
  const labels = useScanPayLabels();
  // A window of 390 points leaves 390 - 2 * 80 = 230 for the title.
  const width = useSafeAreaFrame().width - 2 * CLOSER_WIDTH;
  const white = colorScheme.staticColors.white.color;
  const dark = colorScheme.foregroundColors.dark.color;
  // PENDING has no entry, so the title fades out during sending. The camera's title comes without
  // delay; the others wait, since the titles lie on the same spot and would otherwise be seen
  // through one another.
  const titles = [
    { state: ScanPayState.CAMERA, title: labels.sceneTitleScanPay, color: white, delayIn: 0 },
    {
      state: ScanPayState.IMAGE_APPROVE,
      title: labels.sceneTitleSend,
      color: dark,
      delayIn: TITLE_DELAY,
    },
    {
      state: ScanPayState.SUCCESS,
      title: labels.sceneTitleSuccess,
      color: dark,
      delayIn: TITLE_DELAY,
    },
  ];
  return (
    <View style={[styles.titles, { width }]}>
      {titles.map(({ state, title, color, delayIn }) => (
        <FadeGroup
          key={state}
          show={scanPayState === state}
          delayIn={delayIn}
          style={StyleSheet.absoluteFill}
        >
          <HeaderTitle title={title} color={color} />
        </FadeGroup>
      ))}
    </View>
  );
};

/**
 * Slot A, in white, belongs to the camera. Both copies call the same onPress, so a press in the
 * middle of the fade does the same on either.
 */
export const ScanPayBackButton = ({ scanPayState, onPress }: Props & { onPress: () => void }) => (
  <CrossFader
    toggle={scanPayState === ScanPayState.CAMERA}
    renderSlotA={() => (
      <HeaderBackN5 color={colorScheme.staticColors.white.color} onPress={onPress} />
    )}
    renderSlotB={() => (
      <HeaderBackN5 color={colorScheme.foregroundColors.dark.color} onPress={onPress} />
    )}
    style={styles.back}
  />
);

/** Closes the payment form beneath as well. Not while the bill is sent. */
export const ScanPayCloseButton = ({ scanPayState }: Props) => {
  const isCamera = scanPayState === ScanPayState.CAMERA;
  // Undefined has to be ruled out by itself, as it differs from PENDING and would otherwise count
  // as shown.
  const isShown = scanPayState !== undefined && scanPayState !== ScanPayState.PENDING;
  // The cross-fader is given two closers, and the test ID goes to the one that matches the state,
  // so a test finds a single button. Both are disabled while hidden, because fading alone need not
  // stop a press.
  const renderCloser = (color: string, isOnTop: boolean) => (
    <HeaderCloserN5
      color={color}
      disabled={!isShown}
      testID={isOnTop ? closeOverlayButtonId : undefined}
    />
  );
  return (
    <FadeGroup show={isShown}>
      <CrossFader
        toggle={isCamera}
        renderSlotA={() => renderCloser(colorScheme.staticColors.white.color, isCamera)}
        renderSlotB={() => renderCloser(colorScheme.foregroundColors.dark.color, !isCamera)}
        style={styles.closer}
      />
    </FadeGroup>
  );
};

/**
 * The titles ignore touches, so their stacked layers can't take a press meant for something else
 * in the header.
 */
const styles = StyleSheet.create({
  titles: { height: NAVIGATION_HEIGHT, pointerEvents: 'none' },
  back: { width: 60, height: NAVIGATION_HEIGHT },
  closer: { minWidth: CLOSER_WIDTH, height: NAVIGATION_BAR_HEIGHT },
});
