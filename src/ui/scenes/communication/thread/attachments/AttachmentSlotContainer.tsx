import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MountTransitionController } from '~/ui/components/transitions/MountTransitionController';
import { AttachmentSlot } from './AttachmentSlot';
import type { UploadAttachmentItem } from './useFileInputUploader';

type Props = {
  uploadAttachmentItems: readonly UploadAttachmentItem[];
  onRemove: (viewId: string) => void;
};

/** The attachments stand on the text field, the newest lowest. */
export const AttachmentSlotContainer = ({ uploadAttachmentItems, onRemove }: Props) => {
  const { generalLabels } = useLabelProvider();
  return (
    <View style={styles.container}>
      <MountTransitionController
        screens={uploadAttachmentItems.map((item) => ({ id: item.viewId, item }))}
        renderScreen={({ id, item, index }, dismissed, removeScreen) => (
          <AttachmentSlot
            key={id}
            id={id}
            item={item}
            index={uploadAttachmentItems.length - index}
            dismissed={dismissed}
            removeScreen={removeScreen}
            onRemove={onRemove}
            removeLabel={generalLabels.accessibilityNavigationCloseButton}
          />
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({ container: { pointerEvents: 'box-none' } });
