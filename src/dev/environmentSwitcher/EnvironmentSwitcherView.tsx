import { ScrollView, StyleSheet, View } from 'react-native';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { Ruler } from '~/ui/components/scene/Ruler';
import { CountrySelect } from './controls/CountrySelect';
import {
  ClearDeviceStorageButton,
  FunctionalTestSwitch,
  IPWhitelistButton,
  LoginScreenSwitch,
  SitecoreDynamicYieldInfo,
} from './controls/developerControls';
import { StoreFormButton } from './controls/StoreFormButton';
import {
  SitecoreEnabledSwitch,
  SitecoreEnvironmentSelect,
  SitecoreFeatureBranchInput,
  SitecoreFeatureBranchSwitch,
  SitecoreInstanceSelect,
} from './controls/sitecoreControls';
import {
  VyxApiCustomerSelect,
  VyxApiDevEnvSwitch,
  VyxApiEnabledSwitch,
  VyxApiFakeLoginSwitch,
  VyxApiFeatureEnvSwitch,
  VyxApiFeatureInput,
} from './controls/vyxApiControls';
import { useDynamicYieldIDMap } from './developerTools';
import type { SavedSettings } from './EnvironmentSwitcherFormValues';
import { ENV_COLOR_API_BG, ENV_COLOR_SITECORE_BG } from './environmentColors';
import { useEnvironmentForm } from './useEnvironmentForm';

const { continueButton } = functionalTestFixture.environmentSwitcherScene.elements;

type Props = {
  savedSettings: SavedSettings;
  onStoreButtonPress: () => unknown;
  onResetButtonPress: () => unknown;
  onContinue: () => unknown;
};

export const EnvironmentSwitcherView = ({ onContinue, ...saving }: Props) => {
  const { values } = useEnvironmentForm();
  const { dynamicYieldIdCustomerMap, resetDynamicYieldIdCustomerMap } = useDynamicYieldIDMap();
  return (
    <>
      <CountrySelect />
      <Ruler />
      <ScrollView style={styles.fill}>
        <SitecoreEnabledSwitch />
        {values.sitecoreEnabled && (
          <View style={styles.content}>
            <SitecoreEnvironmentSelect />
            <SitecoreInstanceSelect />
            <SitecoreFeatureBranchSwitch />
            {values.sitecoreFeatureBranchEnabled && <SitecoreFeatureBranchInput />}
          </View>
        )}
        <VyxApiEnabledSwitch />
        {values.vyxApiEnabled && (
          <View style={styles.api}>
            <VyxApiFakeLoginSwitch />
            {values.vyxApiFakeLoginEnabled && <VyxApiCustomerSelect />}
            <VyxApiDevEnvSwitch />
            <VyxApiFeatureEnvSwitch />
            {values.vyxApiFeatureEnvironmentEnabled && <VyxApiFeatureInput />}
          </View>
        )}
        <FunctionalTestSwitch />
        <IPWhitelistButton />
        <ClearDeviceStorageButton reset={resetDynamicYieldIdCustomerMap} />
        <SitecoreDynamicYieldInfo dynamicYieldIdCustomerMap={dynamicYieldIdCustomerMap} />
        {!values.vyxApiEnabled && <LoginScreenSwitch />}
      </ScrollView>
      <Ruler />
      <StoreFormButton {...saving} />
      <ButtonPlain
        title="Continue"
        type="action"
        testID={continueButton}
        style={styles.continue}
        onPress={onContinue}
      />
    </>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { backgroundColor: ENV_COLOR_SITECORE_BG },
  api: { backgroundColor: ENV_COLOR_API_BG },
  continue: { marginHorizontal: 30, marginBottom: 20 },
});
