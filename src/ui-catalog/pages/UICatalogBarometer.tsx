import { useState } from 'react';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { PullRefreshContainer } from '~/ui/components/scroll/PullRefreshContainer';
import { usePullToRefreshProps } from '~/ui/components/scroll/usePullToRefreshProps';

const items = Array.from({ length: 1000 }, (_, index) => `item ${index}`);

export const UICatalogBarometer = () => {
  const [refreshing, setRefreshing] = useState(false);
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  const refresh = () => {
    console.log('refresh');
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 2000);
  };
  return (
    <SceneBackground navHeaderTop>
      <PullRefreshContainer
        style={{ flex: 1 }}
        refreshing={refreshing}
        scrollValue={scrollValue}
        spinnerThemeType="dark"
      >
        <List
          data={items}
          keyExtractor={(item) => item}
          renderItem={({ item }) => <ListRowStackNavigator title={item} onPress={() => undefined} />}
          onScroll={onScrollAnimated}
          {...usePullToRefreshProps(refresh, refreshing)}
        />
      </PullRefreshContainer>
    </SceneBackground>
  );
};
