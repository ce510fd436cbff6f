import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import buildEnvironment from '~/base/config/buildEnvironment';
import { getBankSpecificVersion, isDev } from '~/base/config/deviceInfo';
import { createLogger } from '~/base/createLogger';
import { getCurrentTrackingSessionId } from '~/content/tracking/trackingSession';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { getVersionInfoDescriptor, type VersionInfoDescriptor } from './getVersionInfoDescriptor';

const logger = createLogger('VersionInfo');

const useVersionInfoDescriptor = () => {
  const [descriptor, setDescriptor] = useState<VersionInfoDescriptor>();
  useEffect(() => {
    getVersionInfoDescriptor().then(setDescriptor, (error) =>
      logger.warn('No version information', String(error)),
    );
  }, []);
  return descriptor;
};

type Row = readonly [caption: string, value: string | undefined, isShown?: boolean];

/** What the bank's support asks for, in English whatever the language of the app. */
export const VersionInfo = () => {
  const descriptor = useVersionInfoDescriptor();
  const { dynamicYieldId } = useSelector(customerSettingsSelector.customerSettings);
  const deviceId = useSelector(appStatusSelector.deviceId);
  if (!descriptor) {
    return null;
  }
  const { pluginVersion } = descriptor;
  const bankVersion = getBankSpecificVersion();
  const rows: readonly Row[] = [
    ['Bundle id', descriptor.bundleId],
    ['Environment', buildEnvironment.ENVIRONMENT],
    ['App version (build)', descriptor.appVersionBuild],
    ['Bank version', bankVersion, Boolean(bankVersion)],
    ['Branch name', buildEnvironment.BRANCH_NAME, isDev()],
    ['Phone model', descriptor.model],
    ['System name', descriptor.systemName],
    ['Width', descriptor.displayWidth],
    ['Height', descriptor.displayHeight],
    ['Session id', getCurrentTrackingSessionId()],
    ['Plugin version', pluginVersion, Boolean(pluginVersion)],
    ['Dynamic yield id', dynamicYieldId, Boolean(dynamicYieldId)],
    ['Device Id', deviceId, Boolean(deviceId)],
  ];
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {rows
        .filter(([, , isShown = true]) => isShown)
        .map(([caption, value]) => (
          <DescriptionItem key={caption} termText={caption} detailText={value} />
        ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ list: { paddingHorizontal: 30, paddingBottom: 100 } });
