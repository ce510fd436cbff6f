/*
 * Shows a list whose rows each carry a render counter, so that redrawing can be watched. Pulling
 * to refresh sets a flag and clears it after a wait; both changes render the page again.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { sleep } from '~/base/helpers/sleep';
import { PlatformRefreshControl } from '~/platform/refreshControl/PlatformRefreshControl';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { DebugRenderCount } from './utils/DebugRenderCount';

/**
 * The letters occur twice, so the index serves as id: the two 'a' rows get 0 and 4. Keys taken
 * from the letters would clash.
 */
const data = ['a', 'b', 'c', 'd', 'a', 'b', 'c', 'd'].map((letter, id) => ({ id, letter }));

export const UICatalogDebugUI = () => {
  // The rows are to be drawn again with the page; the compiler would spare them.
  'use no memo';
  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefreshHandler = async () => {
    setIsRefreshing(true);
    await sleep(4000);
    setIsRefreshing(false);
  };
  // renderItem is a new function on each page render, which makes FlatList draw its rows again
  // even though data stays the same array.
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => String(id)}
      refreshControl={
        <PlatformRefreshControl
          refreshing={isRefreshing}
          onRefresh={onRefreshHandler}
          tintColor="transparent"
          progressViewOffset={100}
        />
      }
      renderItem={({ item: { letter } }) => (
        <View style={styles.row}>
          <DebugRenderCount
            loggerSource="UICatalogDebugUI"
            offsetX={100}
            offsetY={100}
            backgroundColor="red"
          />
          <TextPlain text={letter} />
        </View>
      )}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
};

/**
 * The top padding starts the first row below the height of the navigation header, while the list
 * itself fills the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'lightgrey' },
  content: { paddingTop: NAVIGATION_HEIGHT, gap: 20 },
  row: { height: 100, backgroundColor: 'rgba(255, 255, 0, 0.5)' },
});
