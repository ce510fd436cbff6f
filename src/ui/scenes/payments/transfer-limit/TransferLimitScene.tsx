import { StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TransferLimitForm } from './TransferLimitForm';
import { useTransferLimitSaving } from './useTransferLimitSaving';

const TransferLimit = () => {
  const { labels } = useLabelProvider<'transferLimitInfoText'>();
  const { isSaving, save } = useTransferLimitSaving();
  return (
    <HubSpokeContainer disableNavigation={isSaving}>
      <TextPlain text={labels.transferLimitInfoText} fontSize={13} style={styles.explanation} />
      <TransferLimitForm isSaving={isSaving} save={save} />
    </HubSpokeContainer>
  );
};

/** The largest amount that the customer can transfer at once. */
export const TransferLimitScene = sceneConnect(TransferLimit, {
  sceneType: SceneType.TRANSFER_LIMIT,
});

const styles = StyleSheet.create({ explanation: { marginHorizontal: 20, marginVertical: 20 } });
