import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useRefreshAccounts } from '~/core/accountHolders/useRefreshAccounts';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { springConfig } from '~/ui/components/animation/springConfig';
import {
  SceneFooterButton,
  useSceneFooterButtonHeight,
} from '~/ui/components/buttons/SceneFooterButton';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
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
  const activeAnimatedValue = useSharedValue(0);
  const [sortedItems, setSortedItems] = useState(items);
  const [isDirty, setIsDirty] = useState(false);
  const [activeKey, setActiveKey] = useState<string>();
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
          <Sortable.Grid
            columns={1}
            data={[...sortedItems]}
            keyExtractor={(item) => `draggable-item-${getKey(item)}`}
            customHandle
            dragActivationDelay={0}
            // A handle has no other use, so a finger that moves on at once drags as well.
            dragActivationFailOffset={Number.MAX_VALUE}
            scrollableRef={scrollView}
            overDrag="vertical"
            overflow="visible"
            hapticsEnabled={false}
            activeItemScale={1}
            inactiveItemOpacity={1}
            activeItemShadowOpacity={0}
            onDragStart={({ key }) => {
              setActiveKey(key);
              setIsDragging(true);
              activeAnimatedValue.set(withSpring(1, springConfig()));
            }}
            onDragEnd={({ data }) => {
              activeAnimatedValue.set(withSpring(0, springConfig()));
              setIsDragging(false);
              setSortedItems(data);
              setIsDirty(true);
            }}
            renderItem={({ item }) =>
              renderItem(item, {
                isActive: activeKey === `draggable-item-${getKey(item)}`,
                activeAnimatedValue,
              })
            }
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
