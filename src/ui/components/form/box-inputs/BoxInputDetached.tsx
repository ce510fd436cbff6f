import { Platform, StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
import { getActivatableProps } from '~/ui/components/accessibility/getActivatableProps';
import { toSpokenValue } from '~/ui/components/accessibility/toSpokenValue';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { ListRow, type ListRowProps } from '~/ui/components/list-rows/ListRow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Box } from './Box';
import { type BackgroundVariation, getBackgroundColor } from './backgroundVariation';

export type BoxInputDetachedProps = Omit<ListRowProps, 'value' | 'renderRightComponent'> & {
  value?: string;
  onPress?: () => unknown;
  /** Under the value. */
  note?: string;
  buttonIcon?: IconN80Name;
  colorPairBrandVariation?: ColorPair;
  backgroundColorVariation?: BackgroundVariation;
  importantForAccessibility?: ViewProps['importantForAccessibility'];
  testID?: string;
};

/** Only phones let a row act for its button; in a browser the button speaks for itself. */
const isRowSpoken = Platform.OS !== 'web';

/** A row whose value lies in a button of its own at the right. */
export const BoxInputDetached = ({
  value,
  onPress,
  note,
  buttonIcon,
  disabled = false,
  colorPairBrandVariation,
  backgroundColorVariation,
  testID,
  importantForAccessibility,
  accessibilityHint,
  accessibilityLabel,
  accessibilityRole = 'button',
  accessibilityValue,
  ...rowProps
}: BoxInputDetachedProps) => {
  const foreground = colorPairBrandVariation?.fg;
  const { color } = foreground ?? colorScheme.foregroundColors.dark;
  const press = () => {
    if (!disabled) {
      onPress?.();
    }
  };
  const spoken = { accessibilityHint, accessibilityLabel, accessibilityRole, accessibilityValue };
  const spokenRow = {
    ...spoken,
    ...getActivatableProps(press),
    'aria-disabled': disabled,
  };
  const spokenButton = {
    accessibilityRole,
    ...toSpokenValue(
      accessibilityLabel ?? [rowProps.title, value, note].filter(Boolean).join(', '),
      accessibilityValue,
    ),
  };
  return (
    <View {...(isRowSpoken && spokenRow)} style={styles.container}>
      <ListRow
        {...rowProps}
        disabled={disabled}
        border={false}
        boxInputStyle
        color={foreground?.color}
        requiredAsteriskColor={foreground?.color}
        showErrorWithWhiteBox={foreground?.theme === 'light'}
        renderRightComponent={() => (
          <View
            importantForAccessibility={importantForAccessibility}
            testID={testID}
            style={styles.right}
          >
            <Box
              backgroundColor={getBackgroundColor(
                colorPairBrandVariation,
                backgroundColorVariation,
              )}
            >
              <TouchableOpacity
                {...(!isRowSpoken && spokenButton)}
                activeOpacity={ACTIVE_OPACITY}
                disabled={disabled}
                onPress={press}
                style={styles.button}
              >
                <View style={styles.texts}>
                  <TextPlain text={value} fontSize={14} fontWeight="black" color={color} />
                  {note ? <TextPlain text={note} fontSize={13} color={color} /> : null}
                </View>
                {buttonIcon ? (
                  <View style={styles.icon}>
                    <Icon80 name={buttonIcon} color={color} />
                  </View>
                ) : null}
              </TouchableOpacity>
            </Box>
          </View>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { marginBottom: 10 },
  right: { justifyContent: 'center', paddingHorizontal: 10 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minWidth: 150,
    minHeight: 52,
    paddingVertical: 8,
    paddingLeft: 20,
    paddingRight: 18,
  },
  texts: { alignItems: 'flex-end' },
  icon: { height: 20, paddingLeft: 10 },
});
