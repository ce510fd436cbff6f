import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { SitecoreEnvironmentName } from '~/dev/environments/SitecoreEnvironment';
import { ENV_COLOR_SITECORE_BG_DARK } from '../environmentColors';
import {
  getInitialInstanceName,
  getSitecoreEnvironmentByName,
  getSitecoreInstancesByCountry,
} from '../environmentLookups';
import { type EnvNavigation, EnvNavigationContainerRoutes } from '../environmentRoutes';
import { useEnvironmentForm } from '../useEnvironmentForm';
import { SectionSwitch } from './EnvironmentSwitcherSection';
import { RecordRow, SwitchRow, TextField } from './switcherRows';

const { elements } = functionalTestFixture.environmentSwitcherScene;
const { Dev } = SitecoreEnvironmentName;

export const SitecoreEnabledSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <SectionSwitch
      title="Sitecore"
      value={values.sitecoreEnabled}
      disabled={values.functionalTestEnabled}
      testID={elements.mockSitecoreButton}
      onChange={(sitecoreEnabled) =>
        change({
          sitecoreEnabled,
          sitecoreEnvironmentName: Dev,
          sitecoreInstanceName: getInitialInstanceName(
            Dev,
            sitecoreEnabled ? values.country : undefined,
          ),
        })
      }
    />
  );
};

export const SitecoreEnvironmentSelect = () => {
  const { navigate } = useNavigation<EnvNavigation>();
  const { values, change } = useEnvironmentForm();
  return (
    <RecordRow
      title="Environment"
      value={values.sitecoreEnvironmentName}
      onPress={() =>
        navigate(EnvNavigationContainerRoutes.SITECORE_SELECT, {
          sitecoreEnvironment: values.sitecoreEnvironmentName,
          onChange: (sitecoreEnvironmentName) =>
            change({
              sitecoreEnvironmentName,
              sitecoreInstanceName: getInitialInstanceName(sitecoreEnvironmentName, values.country),
            }),
        })
      }
    />
  );
};

export const SitecoreInstanceSelect = () => {
  const { navigate } = useNavigation<EnvNavigation>();
  const { values, change } = useEnvironmentForm();
  const chooseInstance = () => {
    const environment = getSitecoreEnvironmentByName(values.sitecoreEnvironmentName);
    navigate(EnvNavigationContainerRoutes.ENV_SELECT, {
      title: 'Sitecore Instance',
      options: getSitecoreInstancesByCountry(environment, values.country).map(({ name }) => ({
        label: name,
        value: name,
      })),
      value: values.sitecoreInstanceName,
      onChange: (sitecoreInstanceName) => change({ sitecoreInstanceName }),
    });
  };
  return (
    <RecordRow title="Instance" value={values.sitecoreInstanceName} onPress={chooseInstance} />
  );
};

export const SitecoreFeatureBranchSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <SwitchRow
      title="Sitecore feature branch"
      value={values.sitecoreFeatureBranchEnabled}
      onChange={(sitecoreFeatureBranchEnabled) => change({ sitecoreFeatureBranchEnabled })}
    />
  );
};

export const SitecoreFeatureBranchInput = () => (
  <View style={styles.input}>
    <TextField name="sitecoreFeatureBranchVersion" label="Feature branch version (1-20)" />
  </View>
);

const styles = StyleSheet.create({
  input: { paddingTop: 14, backgroundColor: ENV_COLOR_SITECORE_BG_DARK },
});
