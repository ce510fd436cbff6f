import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { GroupView } from '~/ui-catalog/kit/GroupView';
import { ListRowSection } from '~/ui-catalog/kit/ListRowSection';
import { UICatalogSceneTypes } from '~/ui-catalog/UICatalogSceneTypes';
import { uiCatalogSceneLibrary } from '~/ui-catalog/uiCatalogSceneLibrary';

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
            <TouchableOpacity
              key={type}
              accessibilityRole="button"
              onPress={() => navigation.dispatch(CommonActions.navigate(type))}
              style={styles.row}
            >
              <TextPlain text={title} accessibilityRole={undefined} />
              <Icon80 name="chevronRight" />
            </TouchableOpacity>
          ))}
        </GroupView>
      </ListRowSection>
    </ScrollView>
  </SceneBackground>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
});
