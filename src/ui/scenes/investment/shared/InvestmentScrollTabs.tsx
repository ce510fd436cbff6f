import { StyleSheet, View, type ViewStyle } from 'react-native';
import {
  type CapsuleScrollTabProps,
  CapsuleScrollTabs,
} from '~/ui/components/tabs/CapsuleScrollTabs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

export const INVESTMENT_SCROLL_TABS_HEIGHT = 54;
/** Of the lower corners of the tabs' band: what begins under it keeps clear of them. */
export const INVESTMENT_SCROLL_TABS_RADIUS = 30;

type Props = Pick<
  CapsuleScrollTabProps,
  | 'tabs'
  | 'targetScrollValue'
  | 'onTabPress'
  | 'activeIndex'
  | 'capsuleTabControlled'
  | 'initialIndex'
> & {
  /** Of the screen. */
  width: number;
  justifyContent?: ViewStyle['justifyContent'];
  active?: boolean;
};

export const InvestmentScrollTabs = ({
  width,
  justifyContent = 'space-between',
  active = true,
  ...tabProps
}: Props) => {
  const { bg, fg } = colorScheme.commonColors.investment;
  return (
    <TransitionFade show={active} durationIn={200} durationOut={200}>
      <CapsuleScrollTabs
        {...tabProps}
        contentWidth={width}
        color={fg.color}
        activeColor={fg.color}
        tabBackgroundColor={bg.color}
        paddingLeft={14}
        contentContainerStyle={{ justifyContent, minWidth: '100%' }}
      />
    </TransitionFade>
  );
};

/** The tabs in a band of their own, over the top of a screen's content. */
export const InvestmentScrollTabsContainer = (props: Props) => (
  <View
    style={[styles.band, { backgroundColor: colorScheme.commonColors.investment.bg.variation2 }]}
  >
    <InvestmentScrollTabs {...props} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: INVESTMENT_SCROLL_TABS_HEIGHT,
    borderBottomLeftRadius: INVESTMENT_SCROLL_TABS_RADIUS,
    borderBottomRightRadius: INVESTMENT_SCROLL_TABS_RADIUS,
  },
});
