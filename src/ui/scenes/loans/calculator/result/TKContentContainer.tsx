import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type {
  ExistingMortgageLoan,
  LoanCalculationCategory,
  NewMortgageLoan,
} from '~/api/types/mortgageLoans';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { TKLoanContent } from './TKLoanContent';

const PAGE_OFFSET = 20;

type PageProps = {
  children: ReactNode;
  index: number;
  width: number;
  carouselScrollValue: SharedValue<number>;
  isSelected: boolean;
};

const TKContentAnimationItem = ({
  children,
  index,
  width,
  carouselScrollValue,
  isSelected,
}: PageProps) => {
  const place = useAnimatedStyle(() => {
    const distance = carouselScrollValue.get() / width - index;
    return {
      opacity: interpolate(Math.abs(distance), [0, 1], [1, 0], Extrapolation.CLAMP),
      transform: [
        {
          translateX: interpolate(
            distance,
            [-1, 0, 1],
            [-PAGE_OFFSET, 0, PAGE_OFFSET],
            Extrapolation.CLAMP,
          ),
        },
      ],
    };
  });
  return (
    <Animated.View
      shouldRasterizeIOS
      renderToHardwareTextureAndroid
      {...useHiddenLayer(!isSelected)}
      style={[{ width, zIndex: -index }, place]}
    >
      {children}
    </Animated.View>
  );
};

type Props = {
  newLoans: readonly NewMortgageLoan[];
  existingLoans: readonly ExistingMortgageLoan[];
  selectedIndex: number;
  carouselScrollValue: SharedValue<number>;
  existingLoanSectionPosition: SharedValue<number>;
  loanCalculationCategory: LoanCalculationCategory;
};

/** A page for each proposed loan; they follow the carousel above them. */
export const TKContentContainer = ({
  newLoans,
  selectedIndex,
  carouselScrollValue,
  ...contentProps
}: Props) => {
  const { width } = useSafeAreaFrame();
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: -carouselScrollValue.get() }],
  }));
  return (
    <Animated.View style={[styles.row, { width: width * newLoans.length }, place]}>
      {newLoans.map((loan, index) => (
        <TKContentAnimationItem
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its position
          key={index}
          index={index}
          width={width}
          carouselScrollValue={carouselScrollValue}
          isSelected={index === selectedIndex}
        >
          <TKLoanContent loan={loan} {...contentProps} />
        </TKContentAnimationItem>
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
