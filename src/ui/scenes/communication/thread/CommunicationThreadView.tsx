import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { clipped } from '~/ui/components/layout/clipped';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import type { UploadAttachmentItem } from './attachments/useFileInputUploader';
import { KeyboardLift } from './KeyboardLift';
import { MessageListFlat, type MessageListHandle } from './MessageListFlat';
import type { MessageListItem } from './messageGroups';
import { BAR_HEIGHT } from './messageMeasures';
import { SendButtonView } from './send-bar/SendButtonView';
import { ThreadHeader, type ThreadHeaderProps } from './ThreadHeader';
import { CommunicationState } from './useCommunicationThread';

type Props = {
  threadHeaderProps: ThreadHeaderProps;
  messageGroups: readonly MessageListItem[];
  /** Tells whether the bank has taken the message. */
  onSubmit: (text: string) => Promise<boolean>;
  communicationState: CommunicationState;
  onAddAttachmentPress: () => void;
  uploadAttachmentItems: readonly UploadAttachmentItem[];
  onRemoveAttachment: (viewId: string) => void;
};

const { IDLE, FETCHING_MESSAGES_FOR_EXISTING_THREAD, REQUESTING_CREATE_THREAD, CREATE_THREAD } =
  CommunicationState;

/** A conversation with the bank, and the bar in which the customer writes. */
export const CommunicationThreadView = ({
  threadHeaderProps,
  messageGroups,
  onSubmit,
  communicationState,
  onAddAttachmentPress,
  uploadAttachmentItems,
  onRemoveAttachment,
}: Props) => {
  const list = useRef<MessageListHandle>(null);
  const [inputWidth, setInputWidth] = useState(0);
  const [barHeight, setBarHeight] = useState(BAR_HEIGHT);
  const background = useSharedValue(0.9);
  const isLoading =
    communicationState === IDLE || communicationState === FETCHING_MESSAGES_FOR_EXISTING_THREAD;

  return (
    <SceneBackground>
      <ThreadHeader {...threadHeaderProps} />
      <LoadView loading={isLoading} spinnerContainerStyle={styles.spinner}>
        <KeyboardAnimation
          render={(keyboardProps) => (
            <View style={styles.content}>
              <KeyboardLift
                {...keyboardProps}
                staysBelowTop
                style={StyleSheet.absoluteFill}
                onShow={() => list.current?.scrollToEnd({ animated: true })}
                onHide={() => background.set(0.9)}
              >
                <MessageListFlat
                  messageGroups={messageGroups}
                  scrollRef={list}
                  inputWidth={inputWidth}
                  barHeight={barHeight}
                />
              </KeyboardLift>
              <KeyboardLift {...keyboardProps}>
                <SendButtonView
                  onPress={(text, width) => {
                    setInputWidth(width);
                    return onSubmit(text);
                  }}
                  blockSendInput={communicationState === REQUESTING_CREATE_THREAD}
                  shouldAutoFocus={communicationState === CREATE_THREAD}
                  sendBackgrondAnimatedValue={background}
                  onAddAttachmentPress={onAddAttachmentPress}
                  uploadAttachmentItems={uploadAttachmentItems}
                  onRemoveAttachment={onRemoveAttachment}
                  onHeightChange={setBarHeight}
                />
              </KeyboardLift>
            </View>
          )}
        />
      </LoadView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'flex-end', overflow: clipped },
  spinner: { paddingBottom: 50 },
});
