/*
 * Shows the two full-screen lists from which the switcher's values are picked. Both screens take
 * the current value and a callback from their route params and leave the rest to OptionList, which
 * reports the choice and goes back.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { sitecoreEnvironmentsNew } from '~/dev/environments/sitecoreEnvironmentsNew';
import { ListRowCheckbox } from '~/ui/components/list-rows/ListRowCheckbox';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { EnvNavigation, EnvRouteParams } from './environmentRoutes';

type Option<Value> = { label: string; value: Value };

type OptionListProps<Value> = {
  options: readonly Option<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
};

/**
 * Values also serve as React keys, so they must be unique within a list. If no option equals the
 * current value, no row is active.
 */
const OptionList = <Value extends string>({ options, value, onChange }: OptionListProps<Value>) => {
  const { goBack } = useNavigation<EnvNavigation>();
  return (
    <ScrollView style={styles.list}>
      {options.map((option) => (
        <ListRowCheckbox
          key={option.value}
          title={option.label}
          active={option.value === value}
          stretchBorder
          onPress={() => {
            // The choice lives in the caller's form and not here, so it is handed over before the
            // screen closes.
            onChange(option.value);
            goBack();
          }}
        />
      ))}
    </ScrollView>
  );
};

export const EnvSelectScreen = () => {
  const { params } = useRoute<RouteProp<EnvRouteParams, 'EnvSelect'>>();
  // The params also carry a title, which the list doesn't use.
  return <OptionList {...params} />;
};

const environmentOptions = sitecoreEnvironmentsNew.map(({ name }) => ({
  label: name,
  value: name,
}));

export const SitecoreEnvironmentSelectScreen = () => {
  const { params } = useRoute<RouteProp<EnvRouteParams, 'SitecoreSelect'>>();
  return (
    <OptionList
      options={environmentOptions}
      value={params.sitecoreEnvironment}
      onChange={params.onChange}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colorScheme.staticColors.white.color },
});
