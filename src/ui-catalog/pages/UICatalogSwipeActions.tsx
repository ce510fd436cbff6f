/*
 * Shows three swipeable rows and lets the user swap their actions or disable them while they are
 * mounted. The page holds the id of the selected row and passes it with its setter to each row, so
 * the rows share one selection. Triggered actions report back through lastAction, which is printed
 * below the rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { SwipeActions } from '~/ui/components/swipe-actions/SwipeActions';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

/**
 * Joins row and number so that keys stay unique across rows: getAction(3, 2) gives key A3.2 with
 * label "Action 2".
 */
const getAction = (row: number, number: number) => ({
  key: `A${row}.${number}`,
  label: `Action ${number}`,
});

/**
 * Row ids are the same in both sets, so React keeps each SwipeActions mounted while its actions
 * change. The reduced set drops A2.1 and A3.2, so the swap removes a first action in one row and a
 * middle action in another; the remaining actions keep their keys.
 */
const getRows = (isFullSet: boolean) => [
  { id: 'id1', caption: 'Swipe (1 action)', actions: [getAction(1, 1)] },
  {
    id: 'id2',
    caption: 'Swipe (2 actions)',
    actions: isFullSet ? [getAction(2, 1), getAction(2, 2)] : [getAction(2, 2)],
  },
  {
    id: 'id3',
    caption: `Swipe (${isFullSet ? 3 : 2} actions)`,
    actions: (isFullSet ? [1, 2, 3] : [1, 3]).map((number) => getAction(3, number)),
  },
];

const TestItem = ({ label }: { label: string }) => (
  <View style={styles.item}>
    <TextPlain text={label} />
  </View>
);

export const UICatalogSwipeActions = () => {
  const [isEnabled, setIsEnabled] = useState(true);
  const [isFullSet, setIsFullSet] = useState(true);
  const [lastAction, setLastAction] = useState<string>();
  // Holds one id at most, so selecting a row replaces the earlier choice; it is undefined until a
  // row reports itself.
  const [selectedSwipeId, setSelectedSwipeId] = useState<string>();
  return (
    <CatalogPage>
      <UICatalogSection text="SwipeActions">
        {getRows(isFullSet).map(({ id, caption, actions }) => (
          <SwipeActions
            key={id}
            id={id}
            actions={actions}
            width={displayWidth}
            colorPairBrandVariation={colorScheme.commonColors.payment}
            selectedSwipeId={selectedSwipeId}
            onSelectedSwipeIdChange={setSelectedSwipeId}
            onActionTrigger={setLastAction}
            disabled={!isEnabled}
          >
            <TestItem label={caption} />
          </SwipeActions>
        ))}
      </UICatalogSection>
      <View style={styles.controls}>
        <TextPlain text={`Last action: ${lastAction ?? ''}`} />
        <ButtonPlain title="Swap actions dynamically" onPress={() => setIsFullSet(!isFullSet)} />
        <ButtonPlain
          type="outline"
          title={isEnabled ? 'Enabled' : 'Disabled'}
          onPress={() => setIsEnabled(!isEnabled)}
        />
      </View>
    </CatalogPage>
  );
};

const styles = StyleSheet.create({
  item: {
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
  },
  controls: { alignItems: 'center', gap: 16, padding: 20 },
});
