import { startTransition, useState } from 'react';
import {
  type SharedValue,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { setThemedStatusBarStyle } from '~/ui/components/scene/statusBar';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

const slideSpring = { stiffness: 140, damping: 60, mass: 1 };
const receiptSpring = { stiffness: 160, damping: 70, mass: 2 };
const RESET_DELAY = 300;

const setCoveredStatusBar = () => setThemedStatusBarStyle(colorScheme.mutedColors.mute1.fg.theme);

type Options = {
  /** 0 while the panels wait below the screen, 1 while they are up. */
  stackVisibleAnimatedValue: SharedValue<number>;
  panelConfigs: readonly PanelConfiguration[];
  payload?: PaymentPayload;
};

/** Where the amount's "next" leads. */
const getIndexAfterMain = (
  completedIndex: number,
  panelCount: number,
  payload: PaymentPayload | undefined,
) => {
  if (completedIndex === 0) {
    return payload?.currentIndexAfterNextButtonPress || 1;
  }
  return completedIndex === panelCount - 2 ? panelCount - 1 : completedIndex;
};

export const usePaymentStackProps = ({
  stackVisibleAnimatedValue,
  panelConfigs,
  payload,
}: Options): PaymentStackProps => {
  const [currentIndex, setCurrentIndex] = useState(0);
  const [completedIndex, setCompletedIndex] = useState(0);
  const [coverPanelActive, setCoverPanelActive] = useState(false);
  const panelCoverAnimatedValue = useSharedValue(0);
  const receiptAnimatedValue = useSharedValue(0);
  const { height } = useSafeAreaFrame();
  const stackPanelContainerTranslateY = useDerivedValue(
    () => height * (1 - stackVisibleAnimatedValue.get()),
  );

  const openStack = () => stackVisibleAnimatedValue.set(withSpring(1, slideSpring));
  const closeStack = () => stackVisibleAnimatedValue.set(withSpring(0, slideSpring));

  const openPanelCover = () => {
    setCoverPanelActive(true);
    panelCoverAnimatedValue.set(
      withSpring(1, slideSpring, (isFinished) => {
        'worklet';
        if (isFinished) {
          scheduleOnRN(setCoveredStatusBar);
        }
      }),
    );
  };
  const closePanelCover = () => {
    setCoverPanelActive(false);
    panelCoverAnimatedValue.set(withSpring(0, slideSpring));
    setThemedStatusBarStyle(colorScheme.commonColors.payment.fg.theme);
  };

  const onStackPanelDrawerChange = (panelIndex: number) => {
    setCurrentIndex(panelIndex);
    if (panelIndex === 0) {
      closeStack();
    }
  };

  return {
    currentIndex,
    completedIndex,
    setCurrentIndex,
    setCompletedIndex,
    stackPanelContainerTranslateY,
    openStack,
    closeStack,
    onStackPanelDrawerChange,
    coverPanelActive,
    panelCoverAnimatedValue,
    receiptAnimatedValue,
    openPanelCover,
    closePanelCover,
    onNextButtonPress: (getNextIndex = (index) => index) => {
      openStack();
      // The key answers at once; building the panels takes longer.
      startTransition(() => {
        setCurrentIndex(
          getNextIndex(getIndexAfterMain(completedIndex, panelConfigs.length, payload)),
        );
        if (completedIndex === 0 && payload?.values) {
          setCompletedIndex(1);
        }
      });
    },
    navigateToPanel: (panelKey) => {
      onStackPanelDrawerChange(panelConfigs.findIndex(({ key }) => key === panelKey));
      closePanelCover();
    },
    showReceipt: () => receiptAnimatedValue.set(withSpring(1, receiptSpring)),
    resetStack: () => {
      setCurrentIndex(0);
      setCompletedIndex(0);
      receiptAnimatedValue.set(0);
      stackVisibleAnimatedValue.set(withDelay(RESET_DELAY, withTiming(0)));
    },
  };
};
