import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { AmountWithCurrency } from '~/api/types/money';
import type { ChangeToday, SecurityType } from '~/api/types/securities';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { ListBoxCheckmarkView } from '~/ui/components/list-boxes/ListBoxCheckmarkView';
import { LIST_BOX_CHECKMARK_MARGIN } from '~/ui/components/list-boxes/listBoxMeasures';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { AmountWithCode } from '~/ui/scenes/investment/shared/AmountWithCode';
import { DeltaTermValue } from '~/ui/scenes/investment/shared/DeltaTermValue';
import { Label } from '~/ui/scenes/investment/shared/Label';

type Fund = {
  readonly securityName: string;
  readonly securityType: SecurityType;
  readonly price?: AmountWithCurrency;
  readonly changeToday?: ChangeToday;
};

type Props<Item extends Fund> = {
  item: Item;
  securityTypes: readonly LabelMapping[];
  deltaDayLabel: string;
  priceLabel: string;
  /** With the market value. */
  marketValueLabel?: string;
  marketValue?: AmountWithCurrency;
  selected: boolean;
  hideCheckmark?: boolean;
  onPress: (item: Item) => void;
  onSelectItem: (item: Item) => void;
  onDeselectItem: (item: Item) => void;
};

const checkboxReach = { top: 40, bottom: 40, left: 40, right: 10 };

/** A fund that can be ticked, to be traded with others. */
export const FundBulkItem = <Item extends Fund>({
  item,
  securityTypes,
  deltaDayLabel,
  priceLabel,
  marketValueLabel,
  marketValue,
  selected,
  hideCheckmark = false,
  onPress,
  onSelectItem,
  onDeselectItem,
}: Props<Item>) => (
  <ListBoxBackground height={120}>
    <ListBoxCheckmarkView
      active={selected}
      hideCheckmark={hideCheckmark}
      hitSlop={checkboxReach}
      accessibilityLabel={item.securityName}
      onPress={() => (selected ? onDeselectItem : onSelectItem)(item)}
    >
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={ACTIVE_OPACITY}
        onPress={() => onPress(item)}
        style={styles.body}
      >
        <TextPlain
          text={getLabelMapping(securityTypes, item.securityType)}
          fontSize={13}
          numberOfLines={1}
        />
        <TextPlain text={item.securityName} fontSize={14} fontWeight="black" numberOfLines={2} />
        <View style={styles.figures}>
          <View>
            <Label text={priceLabel} />
            <AmountWithCode {...item.price} />
          </View>
          {item.changeToday && (
            <View>
              <DeltaTermValue
                label={deltaDayLabel}
                decimalDescription={item.changeToday.percentage}
              />
            </View>
          )}
          {marketValue && marketValueLabel && (
            <View style={styles.value}>
              <Label text={marketValueLabel} />
              <AmountWithCode {...marketValue} />
            </View>
          )}
        </View>
      </TouchableOpacity>
    </ListBoxCheckmarkView>
  </ListBoxBackground>
);

const styles = StyleSheet.create({
  body: {
    flex: 1,
    marginLeft: LIST_BOX_CHECKMARK_MARGIN,
    paddingRight: 15,
    justifyContent: 'space-between',
    paddingVertical: 10,
    alignSelf: 'stretch',
  },
  figures: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    height: 40,
  },
  value: { alignItems: 'flex-end' },
});
