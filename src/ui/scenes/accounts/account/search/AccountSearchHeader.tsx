import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SearchHeader } from '~/ui/components/search/SearchHeader';
import {
  SEARCH_HEADER_Z_INDEX,
  useSearchHeaderHeight,
} from '~/ui/components/search/searchMeasures';
import type { SearchProps } from '~/ui/components/search/useSearchProps';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { type AccountMenuOptions, useAccountContextMenu } from '../menu/useAccountContextMenu';
import type { SearchMonth } from './getSearchMonths';
import { SearchDateWheel } from './SearchDateWheel';

type Props = SearchProps &
  AccountMenuOptions & {
    colorPairBrandVariation: ColorPairBrandVariation;
    searchDateWheelOptions: readonly SearchMonth[];
    onSearchDateWheelChange: (month: SearchMonth) => void;
    transactionBulkSelectorActive: boolean;
    searchInputPlaceholder: string;
    /** Of the menu's button. */
    testID?: string;
  };

/** The search of an account's bookings, and the account's menu. */
export const AccountSearchHeader = ({
  accountCombinedKey,
  accountName,
  isLoanAccount,
  avoidOverdraftAvailable,
  onOpenTransactionBulkSelector,
  colorPairBrandVariation,
  searchDateWheelOptions,
  onSearchDateWheelChange,
  transactionBulkSelectorActive,
  searchInputPlaceholder,
  testID,
  ...searchProps
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { headerHeight } = useSearchHeaderHeight(false);
  const openContextMenu = useAccountContextMenu({
    accountCombinedKey,
    accountName,
    isLoanAccount,
    avoidOverdraftAvailable,
    onOpenTransactionBulkSelector,
  });
  const { active, activeSearchAnimatedValue } = searchProps;
  const wheelStyle = useAnimatedStyle(() => ({
    opacity: activeSearchAnimatedValue.get(),
    transform: [{ translateY: -30 + 27 * activeSearchAnimatedValue.get() }],
  }));
  return (
    <View style={styles.header}>
      {active && (
        <Animated.View style={[styles.wheel, { top: headerHeight }, wheelStyle]}>
          <SearchDateWheel
            searchDateWheelOptions={searchDateWheelOptions}
            onSearchDateWheelChange={onSearchDateWheelChange}
            colorPairBrandVariation={colorPairBrandVariation}
          />
        </Animated.View>
      )}
      <SearchHeader
        {...searchProps}
        rootScene
        withRoundedCorners
        color={colorPairBrandVariation.fg.color}
        searchInputPlaceholder={searchInputPlaceholder}
        associatedButtonIconName="threeDotsVertical"
        associatedButtonLabel={generalLabels.contextMenuHeader}
        onAssociatedButtonPress={transactionBulkSelectorActive ? undefined : openContextMenu}
        testID={testID}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: SEARCH_HEADER_Z_INDEX,
    pointerEvents: 'box-none',
  },
  wheel: { position: 'absolute', left: 0, right: 0 },
});
