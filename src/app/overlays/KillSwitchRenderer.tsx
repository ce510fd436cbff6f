import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { KillSwitchDocument } from '~/content/client/KillSwitchDocument';
import { killSwitchSelector } from '~/core/appStatus/killSwitchReducer';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export type KilledDocument = Extract<KillSwitchDocument, { type: 'kill' }>;

type Props = {
  Killed: ComponentType<KilledDocument>;
  Suspended: ComponentType<Pick<KillSwitchDocument, 'header' | 'description'>>;
};

export const KillSwitchRenderer = ({ Killed, Suspended }: Props) => {
  const error = useSelector(killSwitchSelector.error);
  if (!error) {
    return null;
  }
  return (
    <View
      style={[
        StyleSheet.absoluteFill,
        styles.layer,
        { backgroundColor: colorScheme.staticColors.white.color },
      ]}
    >
      {error.type === 'kill' ? (
        <Killed {...error} />
      ) : (
        <Suspended header={error.header} description={error.description} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
});
