import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { CrossFader } from '~/ui/components/animation/CrossFader';
import { BUTTON_HEIGHT_SMALL } from '~/ui/components/buttons/Button';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { ROUNDED_NAV_BORDER_RADIUS } from '~/ui/components/headers/RoundeNavigationHeader';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { LoadingCapsule } from '~/ui/components/loading/LoadingCapsule';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { backgroundPressedColor, colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';

type ButtonProps = {
  isLoanAccount: boolean;
  showFutureTransactions: boolean;
  showFutureSpinner: boolean;
  transactionBulkSelectorActive: boolean;
  onPress: () => void;
};

type Props = ButtonProps & {
  headerHeight: number;
  /** The offset that the header follows. */
  animatedTranslateY: SharedValue<number>;
  colorPairBrandVariation: ColorPairBrandVariation;
};

const { futurePaymentsButton } = obtainFunctionalTestElements(SceneType.ACCOUNT);

/** How far below the header the button's place ends. */
const BASE_LINE = 50;

const useButtonColors = (isSelecting: boolean, isPressed: boolean) => {
  const { secondary } = colorScheme.commonColors;
  const { action } = colorScheme.actionColors;
  const { fg } = isSelecting ? action : secondary;
  if (isPressed) {
    return {
      fg,
      backgroundColor: isSelecting
        ? backgroundPressedColor(action, 'variation2')
        : backgroundPressedColor(secondary),
    };
  }
  return { fg, backgroundColor: isSelecting ? action.bg.variation2 : secondary.bg.color };
};

const useButtonTitle = (isLoanAccount: boolean, isShown: boolean) => {
  const { labels } = useLabelProvider<
    | 'hideLoanNextPaymentsButtonTitle'
    | 'showLoanNextPaymentsButtonTitle'
    | 'hideFuturePaymentsButtonTitle'
    | 'showFuturePaymentsButtonTitle'
  >(SceneType.ACCOUNT);
  if (isLoanAccount) {
    return isShown
      ? labels.hideLoanNextPaymentsButtonTitle
      : labels.showLoanNextPaymentsButtonTitle;
  }
  return isShown ? labels.hideFuturePaymentsButtonTitle : labels.showFuturePaymentsButtonTitle;
};

const FutureTransactionButton = ({
  isLoanAccount,
  showFutureTransactions,
  showFutureSpinner,
  transactionBulkSelectorActive,
  onPress,
}: ButtonProps) => {
  const [isPressed, setIsPressed] = useState(false);
  const { fg, backgroundColor } = useButtonColors(transactionBulkSelectorActive, isPressed);
  const title = useButtonTitle(isLoanAccount, showFutureTransactions);
  const titleText = <TextPlain text={title} fontSize={14} color={fg.color} numberOfLines={1} />;
  return (
    <Pressable
      testID={futurePaymentsButton}
      accessibilityRole="button"
      accessibilityLabel={title}
      {...toAriaState({ expanded: showFutureTransactions, busy: showFutureSpinner })}
      disabled={showFutureSpinner}
      onPress={useSinglePress(onPress)}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={styles.button}
    >
      {/* The capsule is as wide as its parent, and this as wide as the title. */}
      <View aria-hidden style={styles.widthOfTitle}>
        {titleText}
      </View>
      <LoadingCapsule
        loading={showFutureSpinner}
        backgroundColor={backgroundColor}
        colorTheme={fg.theme}
      >
        <FadeGroup
          keepChildStaged
          show={!showFutureSpinner}
          durationIn={100}
          durationOut={100}
          delayIn={1000}
          style={styles.content}
        >
          <CrossFader
            toggle={showFutureTransactions}
            renderSlotA={() => <Icon80 name="chevronUp" color={fg.color} />}
            renderSlotB={() => <Icon80 name="chevronDown" color={fg.color} />}
            animationProps={{ durationIn: 200, durationOut: 200 }}
            style={styles.icon}
            styleSlotA={styles.center}
            styleSlotB={styles.center}
          />
          {titleText}
        </FadeGroup>
      </LoadingCapsule>
    </Pressable>
  );
};

/** Hangs on the header's edge, and slips under it when the header has shrunk. */
const TransactionButton = ({
  animatedTranslateY,
  ...buttonProps
}: ButtonProps & Pick<Props, 'animatedTranslateY'>) => {
  const { transactionBulkSelectorActive } = buttonProps;
  const steps = transactionBulkSelectorActive
    ? [-1, 0, 10, 40, 60, 100, 120]
    : [-1, 0, 10, 70, 90, 112, 120];
  const style = useAnimatedStyle(() => {
    const offset = animatedTranslateY.get();
    const opacity = interpolate(offset, [0, 90, 112, 120], [1, 1, 1, 0.5]);
    return {
      opacity: Math.max(0, opacity),
      // What can't be seen must not be pressed.
      pointerEvents: opacity > 0 ? 'auto' : 'none',
      transform: [{ translateY: interpolate(offset, steps, [0, 0, 0, 0, 10, 28, 10]) }],
    };
  });
  return (
    <Animated.View style={[styles.place, style]}>
      <FutureTransactionButton {...buttonProps} />
    </Animated.View>
  );
};

/** Shows and hides what lies ahead on an account. */
export const AccountFutureTransactionButton = ({
  headerHeight,
  colorPairBrandVariation,
  ...buttonProps
}: Props) => {
  const { animatedTranslateY } = buttonProps;
  // Covers the button where it slips under the header.
  const coverStyle = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(
          animatedTranslateY.get(),
          [0, 100, 110],
          [-40, -30, 0],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));
  return (
    <View style={styles.base}>
      <Animated.View
        style={[
          styles.cover,
          { height: headerHeight, backgroundColor: colorPairBrandVariation.bg.color },
          coverStyle,
        ]}
      />
      <TransactionButton {...buttonProps} />
    </View>
  );
};

const styles = StyleSheet.create({
  base: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -BASE_LINE,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  cover: {
    position: 'absolute',
    left: ROUNDED_NAV_BORDER_RADIUS,
    right: ROUNDED_NAV_BORDER_RADIUS,
    bottom: BASE_LINE,
    pointerEvents: 'none',
  },
  place: { marginBottom: 30 },
  button: { minWidth: 200, height: BUTTON_HEIGHT_SMALL },
  widthOfTitle: { height: 0, overflow: 'hidden', paddingLeft: 40, paddingRight: 20 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 20 },
  icon: { width: BUTTON_HEIGHT_SMALL, height: BUTTON_HEIGHT_SMALL },
  center: { alignItems: 'center', justifyContent: 'center' },
});
