import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WheelSelectInput } from '~/ui/components/form/wheel-select/WheelSelectInput';
import { displayWidth } from '~/ui/components/layout/displaySize';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { AccountSectionLabel } from '~/ui/views/account-activity/AccountSectionLabel';
import { ACCOUNT_VIEW_SECTION_HEADER_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';
import { getMonthDrum } from './getMonthDrum';
import type { SearchMonth } from './getSearchMonths';

/** Of the row that names the chosen month. */
export const ACTIVE_SEARCH_DATE_YEAR_HEIGHT = ACCOUNT_VIEW_SECTION_HEADER_HEIGHT;

type Props = {
  /** Newest first; the first one is chosen when the wheel appears. */
  searchDateWheelOptions: readonly SearchMonth[];
  onSearchDateWheelChange: (month: SearchMonth) => void;
  colorPairBrandVariation: ColorPairBrandVariation;
};

const shape = getMonthDrum(displayWidth);

/** Limits a search to one month. Time runs to the right. */
export const SearchDateWheel = ({
  searchDateWheelOptions,
  onSearchDateWheelChange,
  colorPairBrandVariation,
}: Props) => {
  const [chosen, setChosen] = useState(searchDateWheelOptions[0]?.dateFrom);
  const options = searchDateWheelOptions
    .map((month) => ({ ...month, value: month.dateFrom }))
    .reverse();
  return (
    <WheelSelectInput
      options={options}
      value={chosen}
      onChange={(dateFrom) => {
        const month = searchDateWheelOptions.find((option) => option.dateFrom === dateFrom);
        if (month) {
          setChosen(dateFrom);
          onSearchDateWheelChange(month);
        }
      }}
      itemWidth={50}
      shape={shape}
      cursorWidth={60}
      height={100}
      optionsOffsetY={0}
      colorPair={colorPairBrandVariation}
      getSpokenLabel={({ monthYear }) => monthYear}
      renderFooterItem={({ monthYear }) => (
        <View style={styles.monthYear}>
          <AccountSectionLabel text={monthYear} />
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  monthYear: { height: ACTIVE_SEARCH_DATE_YEAR_HEIGHT, justifyContent: 'center' },
});
