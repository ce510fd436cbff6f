import { StyleSheet, View } from 'react-native';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { useTinkFlow } from '../shared/useTinkFlow';
import { PSD2ActionButton } from './PSD2ActionButton';
import { TextHeader } from './TextHeader';

type Props = { accountHolder: TinkAccountHolder; color: string };

/** The other bank lets nobody in any more until the customer has renewed the connection. */
export const ReauthenticateHeader = ({ accountHolder, color }: Props) => {
  const { labels } = useLabelProvider<'renewInformationText'>(
    SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
  );
  const { startReauthenticateFlow } = useTinkFlow();
  const { name, credential, associatedProvider } = accountHolder;
  return (
    <View style={styles.header}>
      <View style={styles.icon}>
        <Icon80 name="warning" color={color} />
      </View>
      <TextHeader
        accountHolderName={name}
        lastUpdated={credential.updated}
        color={color}
        loading={false}
      />
      {associatedProvider && (
        <PSD2ActionButton
          title={labels.renewInformationText}
          status={credential.status}
          color={color}
          onPress={() => startReauthenticateFlow(associatedProvider, credential)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { height: 120, justifyContent: 'center', alignItems: 'center' },
  icon: { position: 'absolute', top: -30 },
});
