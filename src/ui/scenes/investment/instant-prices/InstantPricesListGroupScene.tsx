import { ScrollView, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { RoundeNavigationHeader } from '~/ui/components/headers/RoundeNavigationHeader';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { InstantPriceGroupsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';

const InstantPriceGroups = ({ route }: SceneProps<InstantPriceGroupsPayload>) => {
  const { navigateRequest } = useAppNavigation();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const { bg, fg } = colorScheme.commonColors.investment;
  return (
    <View style={{ flex: 1, backgroundColor: colorScheme.mutedColors.mute1.bg.color }}>
      <RoundeNavigationHeader
        backgroundColor={bg.color}
        theme={fg.theme}
        showShadow={fg.theme === 'dark'}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: tabBarSafeHeight }}>
        {route.params.payload.instantPriceGroups.map(({ groupId, groupName, securities }) => (
          <ListRowStackNavigator
            key={`${groupId} ${groupName}`}
            title={groupName}
            stretchBorder
            onPress={() =>
              navigateRequest(
                SceneProcedures.instantPricesListScene({
                  securities,
                  securityGroupName: groupName,
                }),
              )
            }
          />
        ))}
      </ScrollView>
    </View>
  );
};

/** The groups of securities that the bank itself buys and sells. */
export const InstantPricesListGroupScene = sceneConnect(InstantPriceGroups, {
  sceneType: SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP,
});
