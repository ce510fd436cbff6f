import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { styling } from '~/ui/components/layout/styling';
import { ListRow } from '~/ui/components/list-rows/ListRow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SavedSettings } from '../EnvironmentSwitcherFormValues';
import { useEnvironmentForm } from '../useEnvironmentForm';
import { SWITCHER_BUTTON_WIDTH } from './switcherRows';

const isStored = (savedSettings: SavedSettings) =>
  savedSettings === SavedSettings.CONTAINS || savedSettings === SavedSettings.SAVED;

export const getSavedSettingsLabel = (savedSettings: SavedSettings) => {
  if (isStored(savedSettings)) {
    return 'Stored';
  }
  return savedSettings === SavedSettings.NONE ? 'None' : '';
};

type Props = {
  savedSettings: SavedSettings;
  onStoreButtonPress: () => unknown;
  onResetButtonPress: () => unknown;
};

/** Keeps the form's values on the device for the next start. */
export const StoreFormButton = ({
  savedSettings,
  onStoreButtonPress,
  onResetButtonPress,
}: Props) => {
  const { isModified } = useEnvironmentForm();
  const label = getSavedSettingsLabel(savedSettings);
  return (
    <ListRow
      title="Saved Settings:"
      subValueLabel={isModified && isStored(savedSettings) ? `${label} (Modified)` : label}
      subtitleColor={colorScheme.spotColors.green.color}
      minHeight={50}
      border={false}
      renderRightComponent={() => (
        <View style={styles.buttons}>
          {isStored(savedSettings) && (
            <ButtonPlain
              title="Reset"
              type="outline"
              size="small"
              style={styles.button}
              onPress={onResetButtonPress}
            />
          )}
          <ButtonPlain
            title="Save"
            type={isModified ? 'action' : 'outline'}
            size="small"
            disabled={!isModified}
            style={styles.button}
            onPress={onStoreButtonPress}
          />
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: styling.listItem.paddingHorizontal,
  },
  button: { width: SWITCHER_BUTTON_WIDTH },
});
