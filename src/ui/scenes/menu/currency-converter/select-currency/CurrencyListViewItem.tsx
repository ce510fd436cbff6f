import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { BadgeFlag } from '~/ui/components/badges/BadgeFlag';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { BoxSingle } from '~/ui/components/form/box-inputs/Box';
import { TextComp } from '~/ui/components/text/TextComp';
import { CurrencyCodeDescriptionItem } from '../CurrencyCodeDescriptionItem';
import { useLookupCurrencyLabelMapEntry } from '../useLookupCurrencyLabelMapEntry';
import type { CurrencyListItem } from './currencyListItems';

const { currencyElement } = obtainFunctionalTestElements(SceneType.SELECT_CURRENCY);

type Props = {
  currencyListItem: CurrencyListItem;
  selected: boolean;
  onSelect: (currencyCode: string) => void;
};

export const CurrencyListViewItem = ({
  currencyListItem: { currencyCode },
  selected,
  onSelect,
}: Props) => {
  const entry = useLookupCurrencyLabelMapEntry(currencyCode);
  return entry ? (
    <TouchableOpacity
      testID={currencyElement}
      accessibilityRole="button"
      {...toAriaState({ selected })}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      onPress={() => onSelect(currencyCode)}
    >
      <BoxSingle showBorder={selected}>
        <View style={styles.line}>
          <BadgeFlag country={entry.countryCode} size="tiny" />
          <View style={styles.description}>
            <CurrencyCodeDescriptionItem {...entry} />
          </View>
          <TextComp text={currencyCode} fontSize={13} numberOfLines={1} />
        </View>
      </BoxSingle>
    </TouchableOpacity>
  ) : null;
};

const styles = StyleSheet.create({
  line: { height: 90, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  description: { flex: 1, marginHorizontal: 16 },
});
