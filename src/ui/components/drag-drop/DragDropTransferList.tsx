import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptics } from '~/platform/haptics/haptics';
import { useHeldTouch } from '~/platform/heldTouch/useHeldTouch';
import { DragDropOverlay } from './DragDropOverlay';
import {
  type DragDropColorConfig,
  type DragDropItem,
  type DragDropSegment,
  getDragDropSegments,
  getItemOffsets,
} from './dragDropSegments';
import { DragDropRowsContext, ItemContainer } from './ItemContainer';
import { useAutoScroll } from './useAutoScroll';
import {
  UNDETERMINED_FROM_POSITION,
  UNDETERMINED_INDEX,
  useDragDropState,
} from './useDragDropState';
import { useDragGesture } from './useDragGesture';

// Rows must lie exactly where their heights say, also those that were never drawn. Of the lists that
// draw only what is seen, this one allows for that.
const AnimatedFlatList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

/** `ItemContainer` does it: the list would draw every row anew whenever one comes into view. */
const renderNothing = () => null;

type DragDropTransferListProps<Item extends DragDropItem> = Omit<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'onScroll' | 'onLayout' | 'getItemLayout' | 'CellRendererComponent'
> & {
  data: readonly Item[];
  renderItem: (row: { item: Item }) => ReactNode;
  /** Above the first row. */
  containerPaddingTop?: number;
  renderBackgroundColor: (item: Item) => DragDropColorConfig;
  /** On the row that was picked up. */
  labelFrom: string;
  /** On the row on which it would be dropped. */
  labelTo: string;
  onDragDropRelease: (fromItem: Item, toItem: Item) => void;
  /** Follows the list's offset, for animations of the caller. */
  scrollSharedValue?: SharedValue<number>;
};

/** A list whose rows can be held and dropped on one another. */
export const DragDropTransferList = <Item extends DragDropItem>({
  data,
  renderItem,
  containerPaddingTop = 0,
  renderBackgroundColor,
  labelFrom,
  labelTo,
  onDragDropRelease,
  scrollSharedValue,
  ...listProps
}: DragDropTransferListProps<Item>) => {
  const drag = useDragDropState();
  const listRef = useAnimatedRef<FlatList>();
  const frame = useRef<ComponentRef<typeof View>>(null);
  // A drag knows its rows by their places, so they keep them until it ends, whatever is loaded.
  const [heldData, setHeldData] = useState<readonly Item[]>();
  const rows = heldData ?? data;
  const [fromColors, setFromColors] = useState<DragDropColorConfig>();

  const offsets = getItemOffsets(rows, containerPaddingTop);
  const colors = rows.map(renderBackgroundColor);
  const segments = getDragDropSegments(rows, offsets, colors);

  const triggerHapticOnTargetChange = () => haptics.trigger('impactLight');
  const updateTargetValues = ({ draggableKey, y0 }: DragDropSegment) => {
    'worklet';
    drag.targetIndex.set(draggableKey);
    drag.targetPosition.set(y0);
    scheduleOnRN(triggerHapticOnTargetChange);
  };
  const autoScroll = useAutoScroll({
    listRef,
    drag,
    segments,
    scrollheight: (offsets.at(-1) ?? 0) - containerPaddingTop,
    updateTargetValues,
  });
  const gesture = useDragGesture({
    drag,
    segments,
    updateTargetValues,
    autoScroll,
    onPickUp: (fromIndex) => {
      setHeldData(rows);
      setFromColors(colors[fromIndex]);
      haptics.trigger('impactMedium');
    },
    onRelease: (fromIndex, targetIndex) => {
      setHeldData(undefined);
      const fromItem = rows[fromIndex];
      const toItem = rows[targetIndex];
      if (fromItem && toItem && fromItem !== toItem) {
        onDragDropRelease(fromItem, toItem);
      }
    },
  });
  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => {
      drag.fromIndex.set(UNDETERMINED_INDEX);
      drag.fromPosition.set(UNDETERMINED_FROM_POSITION);
      drag.fromHeight.set(0);
    },
    onScroll: ({ contentOffset }) => {
      drag.scrollValue.set(contentOffset.y);
      scrollSharedValue?.set(contentOffset.y);
      autoScroll.followScroll(contentOffset.y);
    },
  });
  useHeldTouch(frame, heldData !== undefined);

  return (
    <GestureDetector gesture={gesture}>
      <View ref={frame} style={styles.frame}>
        <DragDropRowsContext value={{ drag, renderItem, renderBackgroundColor }}>
          <AnimatedFlatList
            windowSize={5}
            maxToRenderPerBatch={4}
            contentContainerStyle={{ paddingTop: containerPaddingTop }}
            {...listProps}
            ref={listRef}
            data={rows}
            renderItem={renderNothing}
            getItemLayout={(_, index) => ({
              index,
              offset: offsets[index] ?? 0,
              length: rows[index]?.height ?? 0,
            })}
            onScroll={onScroll}
            scrollEventThrottle={16}
            updateCellsBatchingPeriod={40}
            onLayout={({ nativeEvent }) => drag.viewHeight.set(nativeEvent.layout.height)}
            CellRendererComponent={ItemContainer}
          />
        </DragDropRowsContext>
        <DragDropOverlay
          drag={drag}
          segments={segments}
          fromColors={fromColors}
          labelFrom={labelFrom}
          labelTo={labelTo}
        />
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
