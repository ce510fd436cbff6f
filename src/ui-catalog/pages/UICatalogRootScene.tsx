/*
 * Lists the catalogue pages as rows in title order and opens the pressed one. A library entry's
 * type does double duty: it is the row's React key and the route name dispatched to the navigator,
 * so each listed type must be unique and registered as a route.
 */
import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { GroupView } from '~/ui-catalog/kit/GroupView';
import { ListRowSection } from '~/ui-catalog/kit/ListRowSection';
import { UICatalogSceneTypes } from '~/ui-catalog/UICatalogSceneTypes';
import { uiCatalogSceneLibrary } from '~/ui-catalog/uiCatalogSceneLibrary';

/**
 * Filtering drops the ROOT entry and also yields a new array, so the in-place sort leaves
 * uiCatalogSceneLibrary in its own order. The list is computed once, at module load.
 */
const pages = uiCatalogSceneLibrary
  .filter(({ type }) => type !== UICatalogSceneTypes.ROOT)
  .sort((a, b) => (a.title < b.title ? -1 : 1));

/** The index of the catalogue. */
export const UICatalogRootScene = ({
  navigation,
}: {
  navigation: NavigationProp<ParamListBase>;
}) => (
  <SceneBackground color={colorScheme.mutedColors.mute1.bg.color} navHeaderTop>
    <ScrollView>
      <ListRowSection withBorderTop={false}>
        <GroupView>
          {pages.map(({ type, title }) => (
            <ListRowStackNavigator
              key={type}
              title={title}
              onPress={() => navigation.dispatch(CommonActions.navigate(type))}
            />
          ))}
        </GroupView>
      </ListRowSection>
    </ScrollView>
  </SceneBackground>
);
