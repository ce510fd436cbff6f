import { ScrollView } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { menuListStyle } from '../menuListStyle';
import type { ExternalContentMenuPayload } from './ExternalContentMenuPayload';
import { ExternalLinkRow } from './ExternalLinkRow';

const ExternalContentMenuList = ({ route }: SceneProps<ExternalContentMenuPayload>) => {
  const { menuItems } = route.params.payload;
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <ScrollView contentContainerStyle={menuListStyle}>
        {menuItems.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes while it is shown
          <ExternalLinkRow key={index} item={item} />
        ))}
      </ScrollView>
    </SceneBackground>
  );
};

export const ExternalContentMenuListScene = sceneConnect(ExternalContentMenuList, {
  sceneType: SceneType.EXTERNAL_CONTENT_MENU_LIST,
});
