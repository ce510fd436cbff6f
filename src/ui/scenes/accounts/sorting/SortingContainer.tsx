import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedRef } from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useRefreshAccounts } from '~/core/accountHolders/useRefreshAccounts';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import {
  SceneFooterButton,
  useSceneFooterButtonHeight,
} from '~/ui/components/buttons/SceneFooterButton';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { SortableBoxes } from '~/ui/components/list-boxes/SortableBoxes';
import { LoadView } from '~/ui/components/loading/LoadView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

export type MovableItemProps = {
  /** This row is being dragged. */
  isActive: boolean;
  /** From 0 to 1 while a row is lifted. */
  activeAnimatedValue: SharedValue<number>;
};

type Props<Item> = {
  /** In their present order. */
  items: readonly Item[];
  getKey: (item: Item) => string;
  renderItem: (item: Item, props: MovableItemProps) => ReactNode;
  saveOrder: (items: readonly Item[]) => Promise<unknown>;
};

/** Lets the customer drag rows into another order, which the bank then keeps. */
export const SortingContainer = <Item,>({ items, getKey, renderItem, saveOrder }: Props<Item>) => {
  const { labels } = useLabelProvider<'helperTextLabel' | 'saveButtonLabel'>();
  const { navigateGoBack } = useAppNavigation();
  const { height: footerHeight } = useSceneFooterButtonHeight();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const [sortedItems, setSortedItems] = useState(items);
  const [isDirty, setIsDirty] = useState(false);
  const [isDragging, setIsDragging] = useState(false);
  const refreshAccounts = useRefreshAccounts();
  const { isSaving, save } = useSaving<readonly Item[]>({
    kind: 'setting',
    errorConfig: NAVIGATE_TO_POST_COMPANY_SELECTOR,
    send: async (order) => {
      await saveOrder(order);
      await refreshAccounts();
      return undefined;
    },
  });
  const leave = useDirtyCheckHandler(isDirty, navigateGoBack);

  return (
    <HubSpokeContainer onGoBack={leave} disableNavigation={isSaving}>
      <LoadView loading={isSaving}>
        <Animated.ScrollView
          ref={scrollView}
          contentContainerStyle={{ paddingBottom: footerHeight }}
        >
          <TextPlain text={labels.helperTextLabel} fontSize={13} style={styles.help} />
          <SortableBoxes
            items={sortedItems}
            getKey={(item) => `draggable-item-${getKey(item)}`}
            renderItem={(item, isActive, activeAnimatedValue) =>
              renderItem(item, { isActive, activeAnimatedValue })
            }
            scrollableRef={scrollView}
            onDragStart={() => setIsDragging(true)}
            onDragEnd={(items) => {
              setIsDragging(false);
              setSortedItems(items);
              setIsDirty(true);
            }}
          />
        </Animated.ScrollView>
      </LoadView>
      <View style={[styles.footer, isDragging && styles.untouchable]}>
        <SceneFooterButton
          title={labels.saveButtonLabel}
          disabled={isSaving || !isDirty}
          onPress={() => save(sortedItems)}
        />
      </View>
    </HubSpokeContainer>
  );
};

const styles = StyleSheet.create({
  help: { textAlign: 'center', marginHorizontal: 30, marginVertical: 20 },
  footer: { position: 'absolute', bottom: 0, width: '100%' },
  untouchable: { pointerEvents: 'none' },
});
