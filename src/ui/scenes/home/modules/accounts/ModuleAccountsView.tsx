import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useOpenAccount } from '~/ui/scenes/accounts/shared/useOpenAccount';
import { sharedCurrencyCode } from '~/ui/views/accounts/accountBalances';
import { AccountItemSpot } from './AccountItemSpot';
import { ACCOUNT_ITEM_HEIGHT_SMALL, getSlotLayoutProps } from './accountSlots';
import { getAccountDrop, getAccountOpacity } from './accountsMotion';
import type { DashboardAccount } from './dashboardAccounts';

const goldenRatio = 0.6180339887498948;

type RowProps = {
  animatedValue: SharedValue<number>;
  position: number;
  halfway: number;
  children: ReactNode;
};

const MovingRow = ({ animatedValue, position, halfway, children }: RowProps) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const movement = useAnimatedStyle(() => {
    const offset = isScreenReaderEnabled ? 0 : animatedValue.get();
    return {
      opacity: getAccountOpacity(offset, position, halfway),
      transform: [{ translateY: getAccountDrop(offset) }],
    };
  });
  return <Animated.View style={movement}>{children}</Animated.View>;
};

/** Lies over the accounts once other modules have scrolled over them, so that nobody opens one. */
const Cover = ({ animatedValue, height }: Pick<Props, 'animatedValue' | 'height'>) => {
  const position = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          animatedValue.get(),
          [50, 100],
          [displayWidth, 0],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));
  return <Animated.View style={[styles.cover, { height }, position]} />;
};

type Props = {
  /** The list's vertical offset. */
  animatedValue: SharedValue<number>;
  /** Of the module's slot in the list. */
  height: number;
  accounts: readonly DashboardAccount[];
  totalNumberOfModules: number;
};

export const ModuleAccountsView = ({
  animatedValue,
  height,
  accounts,
  totalNumberOfModules,
}: Props) => {
  const openAccount = useOpenAccount(colorScheme.commonColors.dashboard);
  const { numberOfSlots, availableSpaceSmallAccounts } = getSlotLayoutProps(height);
  const shownAccounts = accounts.slice(0, numberOfSlots);
  const spareSpace = availableSpaceSmallAccounts - shownAccounts.length * ACCOUNT_ITEM_HEIGHT_SMALL;
  const hideCurrencyLabel = sharedCurrencyCode(shownAccounts);
  const halfway = totalNumberOfModules === 3 ? height / 4 : height / 2;
  return (
    <View style={[styles.slot, { paddingVertical: (spareSpace * goldenRatio) / 2 }]}>
      {shownAccounts.map((account, position) => (
        <MovingRow
          key={account.accountCombinedKey}
          animatedValue={animatedValue}
          position={position}
          halfway={halfway}
        >
          <AccountItemSpot
            account={account}
            largeTitle={position === 0}
            hideCurrencyLabel={hideCurrencyLabel}
            onPress={() => openAccount(account)}
          />
        </MovingRow>
      ))}
      <Cover animatedValue={animatedValue} height={height} />
    </View>
  );
};

const styles = StyleSheet.create({
  slot: { flex: 1, justifyContent: 'space-evenly' },
  cover: { position: 'absolute', top: 0, left: 0, width: displayWidth },
});
