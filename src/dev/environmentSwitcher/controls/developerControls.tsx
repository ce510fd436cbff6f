import { StyleSheet, View } from 'react-native';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { styling } from '~/ui/components/layout/styling';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';
import {
  type DynamicYieldIdEntry,
  useAppVersion,
  useClearDeviceStorage,
  useIPWhitelist,
} from '../developerTools';
import { useEnvironmentForm } from '../useEnvironmentForm';
import { SectionSwitch } from './EnvironmentSwitcherSection';
import { ListRowButton } from './switcherRows';

const { elements } = functionalTestFixture.environmentSwitcherScene;

export const AppVersion = () => {
  const { version, buildNumber } = useAppVersion();
  return <TextPlain text={`v${version} (${buildNumber})`} style={styles.version} />;
};

/** Tests of the whole app run without a real back end. */
export const FunctionalTestSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <SectionSwitch
      title="Functional Test"
      value={values.functionalTestEnabled}
      testID={elements.enableFunctionalTestButton}
      onChange={(functionalTestEnabled) =>
        change({
          functionalTestEnabled,
          ...(functionalTestEnabled && { vyxApiEnabled: false, sitecoreEnabled: false }),
        })
      }
    />
  );
};

export const LoginScreenSwitch = () => {
  const { values, change } = useEnvironmentForm();
  return (
    <>
      <Ruler />
      <SectionSwitch
        title="Show login scene"
        fontWeight="normal"
        value={values.showLoginScreen}
        onChange={(showLoginScreen) => change({ showLoginScreen })}
      />
    </>
  );
};

export const IPWhitelistButton = () => {
  const { IPWhitelistLabel, onIPWhitelist } = useIPWhitelist();
  return (
    <ListRowButton
      title="Whitelist IP"
      buttonTitle={IPWhitelistLabel}
      disabled={!onIPWhitelist}
      onPress={onIPWhitelist}
    />
  );
};

export const ClearDeviceStorageButton = ({ reset }: { reset: () => void }) => {
  const { clearDeviceButtonLabel, onClearDeviceStorage } = useClearDeviceStorage(reset);
  return (
    <ListRowButton
      title="Device storage"
      buttonTitle={clearDeviceButtonLabel}
      testID={elements.clearLocalStorageButton}
      onPress={onClearDeviceStorage}
    />
  );
};

type DynamicYieldInfoProps = { dynamicYieldIdCustomerMap?: readonly DynamicYieldIdEntry[] };

export const SitecoreDynamicYieldInfo = ({
  dynamicYieldIdCustomerMap = [],
}: DynamicYieldInfoProps) => (
  <View style={styles.info}>
    <TextPlain text="Dynamic Yield Debug Info:" fontSize={13} />
    {dynamicYieldIdCustomerMap.map(({ customerName, dynamicYieldId }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two customers may share their name
      <View key={index} style={styles.customer}>
        <TextPlain text={customerName} fontSize={13} />
        <TextPlain text={dynamicYieldId} fontSize={13} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  version: { marginVertical: 10, textAlign: 'center' },
  info: { paddingVertical: 20, paddingHorizontal: styling.listItem.paddingHorizontal },
  customer: { marginTop: 10 },
});
