/*
 * Joins a ListRow and a Switch as its right part. The caller owns `value`; a change is only
 * reported through `onValueChange`, and the switch moves once the new value comes back in. On
 * phones the row carries the label, hint, role and state for screen readers and the switch is
 * hidden from them, so that the pair is not read out twice.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { getActivatableProps } from '~/ui/components/accessibility/getActivatableProps';
import { Switch } from '~/ui/components/buttons/Switch';
import { getSwitchStandardColorConfigation } from '~/ui/components/buttons/switchColors';
import { styling } from '~/ui/components/layout/styling';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { ListRow, type ListRowProps } from './ListRow';

/**
 * `value` is the state of the switch here, so the row's text prop of that name is left out. The
 * colour is taken from the colour pair.
 */
export type ListRowSwitchProps = Omit<ListRowProps, 'value' | 'renderRightComponent' | 'color'> & {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  /** Unless given, the switch is disabled with the row. */
  switchDisabled?: boolean;
  testID?: string;
  colorPairBrandVariation?: ColorPairBrandVariation;
};

/** Only phones let a row act for its switch; in a browser the switch speaks for itself. */
const isRowSpoken = Platform.OS !== 'web';

/** A row with a switch; a tap beside the switch changes nothing. */
export const ListRowSwitch = ({
  value,
  onValueChange,
  switchDisabled,
  testID,
  colorPairBrandVariation,
  ...rowProps
}: ListRowSwitchProps) => {
  const { title, subtitle, insideBox = false, disabled = false } = rowProps;
  // Only an absent `switchDisabled` falls back to the row: an explicit false keeps the switch
  // usable in a row that is dimmed as disabled.
  const isDisabled = switchDisabled ?? disabled;
  // Spread after `rowProps`, so it wins over accessibility props from the caller. The callback
  // checks `isDisabled` itself, because an activation of the row does not pass through the Switch.
  const spokenRow = {
    ...getActivatableProps(() => {
      if (!isDisabled) {
        onValueChange?.(!value);
      }
    }),
    accessibilityLabel: title,
    accessibilityHint: subtitle,
    accessibilityRole: 'switch',
    accessibilityState: { checked: value, disabled: isDisabled },
  } as const;
  return (
    <ListRow
      {...rowProps}
      {...(isRowSpoken && spokenRow)}
      color={colorPairBrandVariation?.fg.color}
      renderRightComponent={() => (
        <View
          aria-hidden={isRowSpoken}
          style={[
            styles.switch,
            { paddingRight: insideBox ? 20 : styling.listItem.paddingHorizontal },
          ]}
        >
          <Switch
            value={value}
            onPress={(newValue) => onValueChange?.(newValue)}
            disabled={isDisabled}
            colorConfig={
              colorPairBrandVariation && getSwitchStandardColorConfigation(colorPairBrandVariation)
            }
            testID={testID}
            accessibilityLabel={title}
            accessibilityHint={subtitle}
          />
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({ switch: { justifyContent: 'center' } });
