import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSmallDeviceHeight } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SpotContentAction } from '~/ui/components/badges/SpotContentAction';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { RoundeNavigationHeader } from '~/ui/components/headers/RoundeNavigationHeader';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { styling } from '~/ui/components/layout/styling';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CompanySelectorNavigationHeader } from '~/ui/scenes/account-holders/shared/CompanySelectorNavigationHeader';
import { useActionCenterTiles } from './useActionCenterTiles';
import { usePrefetchActionCenterData } from './usePrefetchActionCenterData';

const marginHorizontal =
  displayHeight < 700 && !isSmallDeviceHeight ? styling.sceneMarginLarge : styling.sceneMarginSmall;

const ActionCenterEntry = ({ navigation }: SceneProps) => {
  const { labels } = useLabelProvider<'sceneTitle' | 'description'>();
  const { navigateRequest } = useAppNavigation();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const tiles = useActionCenterTiles();
  const prefetch = useEffectEvent(usePrefetchActionCenterData());
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) {
      prefetch();
    }
  }, [isFocused]);

  const { fg, bg } = colorScheme.commonColors.actionCenter;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <CompanySelectorNavigationHeader />,
      headerTitle: () => <HeaderTitle title={labels.sceneTitle} color={fg.color} />,
    });
  }, [navigation, labels.sceneTitle, fg.color]);

  return (
    <View
      style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
      testID={SceneType.ACTION_CENTER}
    >
      <RoundeNavigationHeader
        theme={fg.theme}
        backgroundColor={bg.color}
        showShadow={fg.theme === 'dark'}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: tabBarSafeHeight }]}>
        <TextPlain
          text={labels.description}
          fontSize={isSmallDeviceHeight ? 13 : 14}
          style={styles.description}
        />
        <View style={[styles.tiles, { marginHorizontal }]}>
          {tiles.map(({ title, icon, count, scene, testID }) => (
            <SpotContentAction
              key={icon}
              title={title}
              icon={icon}
              notificationCounter={count}
              testID={testID}
              onPress={() => navigateRequest(scene)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

/** Everything that waits for the customer. */
export const ActionCenterEntryScene = sceneConnect(ActionCenterEntry, {
  sceneType: SceneType.ACTION_CENTER_ENTRY,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 30 },
  description: { textAlign: 'center', marginHorizontal: 40, marginBottom: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
});
