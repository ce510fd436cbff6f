import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TinkCredential } from '~/api/types/tink';
import { MountTransitionController } from '~/ui/components/transitions/MountTransitionController';
import { tinkSignupSelector } from '../shared/tinkSignupReducer';
import { getTransitionStatusId } from './getTransitionStatusId';
import { StatusFadeView } from './StatusFadeView';
import { TinkStatus } from './TinkStatus';

/** Follows a login at another bank: each state has a view, which fades into the next. */
export const TinkStatusController = ({ credential }: { credential?: TinkCredential }) => {
  const mode = useSelector(tinkSignupSelector.mode);
  // A new list counts as a change.
  const screens = useMemo(
    () => [{ id: getTransitionStatusId(credential) ?? 'none', credential }],
    [credential],
  );
  return (
    <View style={styles.fill}>
      <MountTransitionController
        screens={screens}
        renderScreen={(screen, dismissed, onRemove) => (
          <StatusFadeView
            key={screen.id}
            dismissed={dismissed}
            onRemove={() => onRemove(screen.id)}
          >
            <TinkStatus credential={screen.credential} mode={mode} />
          </StatusFadeView>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
