import { ScrollView, StyleSheet } from 'react-native';
import { ReceiverType } from '~/api/types/receivers';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { SavedReceiversView } from './SavedReceiversView';
import { usePayReceiver } from './usePayReceiver';

export type ReceiversListPayload = {
  receiverType?: ReceiverType;
  payloadType?: PaymentPayloadType;
};

const ReceiversList = ({ route }: SceneProps<ReceiversListPayload>) => {
  const { receiverType = ReceiverType.ALL, payloadType } = route.params.payload ?? {};
  const payReceiver = usePayReceiver(payloadType);
  const { labels } = useLabelProvider<'secondarySceneTitle'>();
  return (
    <HubSpokeContainer headerTitle={labels.secondarySceneTitle}>
      <ScrollView contentContainerStyle={styles.content}>
        <SavedReceiversView
          receiverType={receiverType}
          isSavedReceiver
          onReceiverSelected={payReceiver}
          noResultsLabelColor={colorScheme.foregroundColors.dark.color}
          showMoreButtonColor={colorScheme.foregroundColors.dark.color}
        />
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** Whom the customer has saved: a press starts a payment. */
export const ReceiversListScene = sceneConnect(ReceiversList, {
  sceneType: SceneType.RECEIVERS_LIST,
});

const styles = StyleSheet.create({ content: { paddingTop: 10, paddingBottom: 100 } });
