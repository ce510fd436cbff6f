import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import type { MessageAttachment } from '~/api/types/messages';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { springConfig } from '~/ui/components/animation/springConfig';
import { List } from '~/ui/components/scroll/List';
import { DocumentType } from '~/ui/scenes/documents/shared/DocumentConfig';
import { MessageRow } from './MessageRow';
import type { MessageListItem } from './messageGroups';

const horizontalSpring = springConfig({ damping: 1000, stiffness: 2000, mass: 4 });
const verticalSpring = springConfig({ damping: 1000, stiffness: 400, mass: 4 });

/** New rows are measured only after they have been drawn. */
const SETTLING_TIME = 500;

/** Between the newest message and the send bar. */
const GAP = 16;

/**
 * The room behind the send bar. A row of its own: the list moves a short conversation down to its end,
 * and would take a padding for something to scroll to.
 */
const END = 'end';

type Row = MessageListItem | typeof END;
export type MessageListHandle = FlashListRef<Row>;

type Props = {
  /** The newest first. */
  messageGroups: readonly MessageListItem[];
  scrollRef: RefObject<MessageListHandle | null>;
  /** The width of the text that was sent last. */
  inputWidth: number;
  /** Of the send bar, which lies over the list's end. */
  barHeight: number;
};

/** The conversation, with its end in view. A new message comes flying from where it was typed. */
export const MessageListFlat = ({ messageGroups, scrollRef, inputWidth, barHeight }: Props) => {
  const { navigateRequest } = useAppNavigation();
  const horizontal = useSharedValue(1);
  const vertical = useSharedValue(1);
  const count = messageGroups.length;
  const shownCount = useRef(count);
  const isFollowingEnd = useRef(false);
  const showNewest = useEffectEvent(() => scrollRef.current?.scrollToEnd({ animated: true }));

  useLayoutEffect(() => {
    if (shownCount.current !== count) {
      shownCount.current = count;
      horizontal.set(0);
      vertical.set(0);
      horizontal.set(withSpring(1, horizontalSpring));
      vertical.set(withSpring(1, verticalSpring));
    }
  }, [count, horizontal, vertical]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the end moves with both of them
  useEffect(() => {
    isFollowingEnd.current = true;
    const frame = requestAnimationFrame(showNewest);
    const timer = setTimeout(() => {
      isFollowingEnd.current = false;
    }, SETTLING_TIME);
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [count, barHeight]);

  const openAttachment = ({ filename, attachmentKey }: MessageAttachment) =>
    navigateRequest(
      MutedSceneProcedures.documentViewerScene({
        sceneTitle: filename,
        documentConfig: { type: DocumentType.ATTACHED, attachmentKey },
      }),
    );

  const newest = messageGroups[0];
  return (
    <List<Row>
      ref={scrollRef}
      data={[...messageGroups.toReversed(), END]}
      extraData={barHeight}
      keyExtractor={(row) => (row === END ? END : `${row.key}`)}
      getItemType={(row) => (row === END ? END : 'message')}
      dismissesKeyboard
      maintainVisibleContentPosition={{ startRenderingFromBottom: true }}
      onContentSizeChange={() => {
        if (isFollowingEnd.current) {
          scrollRef.current?.scrollToEnd({ animated: true });
        }
      }}
      renderItem={({ item }) =>
        item === END ? (
          <View style={{ height: barHeight + GAP }} />
        ) : (
          <MessageRow
            item={item}
            entry={item === newest ? { horizontal, vertical, inputWidth } : undefined}
            onAttachmentPress={openAttachment}
          />
        )
      }
    />
  );
};
