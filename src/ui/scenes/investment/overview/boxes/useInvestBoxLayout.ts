import { useSafeAreaFrame } from 'react-native-safe-area-context';

export const INVEST_BOX_FOOTER_HEIGHT = 90;

/** The measures of the boxes in the overview's carousel. */
export const useInvestBoxLayout = () => {
  const { width, height } = useSafeAreaFrame();
  const boxHeight = height * 0.4;
  return {
    boxHeight,
    boxWidth: width * 0.86,
    graphHeight: boxHeight - INVEST_BOX_FOOTER_HEIGHT,
    carouselHeight: boxHeight + 10,
  };
};
