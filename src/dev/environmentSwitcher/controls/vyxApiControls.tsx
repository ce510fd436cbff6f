/*
 * Renders the developer rows that switch the Vyx API on and choose its login, customer and
 * environment. The controls read the shared form through useEnvironmentForm and write back partial
 * changes, so none of them keeps state of its own. Customers depend on the form's country, and the
 * picker gets its answer through a callback in the route params.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { ENV_COLOR_API_BG_DARK } from '../environmentColors';
import { getCustomersByCountry, getCustumerBySub, getInitialCustomer } from '../environmentLookups';
import { type EnvNavigation, EnvNavigationContainerRoutes } from '../environmentRoutes';
import { useEnvironmentForm } from '../useEnvironmentForm';
import { SectionSwitch } from './EnvironmentSwitcherSection';
import { RecordRow, SwitchRow, TextField } from './switcherRows';

const { elements } = functionalTestFixture.environmentSwitcherScene;

/**
 * The customer travels in the same change as the switch: on picks the first customer of the
 * current country, off clears the choice. While a functional test is enabled the switch is
 * disabled.
 */
export const VyxApiEnabledSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <SectionSwitch
      title="Vyx Api"
      value={values.vyxApiEnabled}
      disabled={values.functionalTestEnabled}
      testID={elements.mockVyxButton}
      onChange={(vyxApiEnabled) =>
        change({
          vyxApiEnabled,
          vyxApiCustomerSub: vyxApiEnabled ? getInitialCustomer(values.country) : undefined,
        })
      }
    />
  );
};

export const VyxApiFakeLoginSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <SwitchRow
      title="Fake"
      value={values.vyxApiFakeLoginEnabled}
      testID={elements.fakeLoginButton}
      onChange={(vyxApiFakeLoginEnabled) =>
        change({
          vyxApiFakeLoginEnabled,
          vyxApiCustomerSub: vyxApiFakeLoginEnabled
            ? getInitialCustomer(values.country)
            : undefined,
        })
      }
    />
  );
};

export const VyxApiCustomerSelect = () => {
  const { navigate } = useNavigation<EnvNavigation>();
  const { values, change } = useEnvironmentForm();
  // The select screen deals in plain strings, so the customer's sub is the value and the label is
  // only shown.
  const chooseCustomer = () =>
    navigate(EnvNavigationContainerRoutes.ENV_SELECT, {
      title: 'Customer',
      options: getCustomersByCountry(values.country).map(({ label, sub }) => ({
        label,
        value: sub,
      })),
      value: values.vyxApiCustomerSub,
      // Runs later, when a row of the select screen is pressed, and touches no other form value.
      onChange: (vyxApiCustomerSub) => change({ vyxApiCustomerSub }),
    });
  // Without a sub the row has no value to show. A sub that no customer has would throw during this
  // render, which is why restoreSavedValues replaces such subs beforehand.
  return (
    <RecordRow
      title="Customer"
      value={getCustumerBySub(values.vyxApiCustomerSub)?.label}
      testID={elements.realProfilePicker}
      onPress={chooseCustomer}
    />
  );
};

export const VyxApiDevEnvSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <SwitchRow
      title="EBank (api/tarn-dev)"
      value={values.vyxApiDevEnvironmentEnabled}
      onChange={(vyxApiDevEnvironmentEnabled) => change({ vyxApiDevEnvironmentEnabled })}
    />
  );
};

/**
 * Independent of the dev switch: neither turns the other off, and both flags reach the settings as
 * they stand.
 */
export const VyxApiFeatureEnvSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <SwitchRow
      title="EBank (feature)"
      value={values.vyxApiFeatureEnvironmentEnabled}
      onChange={(vyxApiFeatureEnvironmentEnabled) => change({ vyxApiFeatureEnvironmentEnabled })}
    />
  );
};

export const VyxApiFeatureInput = () => (
  <View style={styles.inputs}>
    <TextField name="vyxApiFeatureEnvBaseUrl" label="Base url" />
    <TextField name="vyxApiFeatureEnvVersion" label="Env. version" />
    <TextField name="vyxApiFeatureEnvInvVersion" label="Inv. Uni. Env. version" />
  </View>
);

const styles = StyleSheet.create({
  inputs: { paddingTop: 14, backgroundColor: ENV_COLOR_API_BG_DARK },
});
