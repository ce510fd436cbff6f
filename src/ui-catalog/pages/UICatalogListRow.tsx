import { ScrollView } from 'react-native';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ImageAndOverflowRows } from '~/ui-catalog/kit/listRows/ImageAndOverflowRows';
import { InputRows } from '~/ui-catalog/kit/listRows/InputRows';
import { PlainRows } from '~/ui-catalog/kit/listRows/PlainRows';
import { RecordRows } from '~/ui-catalog/kit/listRows/RecordRows';
import { ToggleRows } from '~/ui-catalog/kit/listRows/ToggleRows';
import { TouchRows } from '~/ui-catalog/kit/listRows/TouchRows';

export const UICatalogListRow = () => (
  <SceneBackground color={colorScheme.mutedColors.mute1.bg.color} navHeaderTop>
    <ScrollView>
      <PlainRows />
      <RecordRows />
      <TouchRows />
      <ToggleRows />
      <InputRows />
      <ImageAndOverflowRows />
    </ScrollView>
  </SceneBackground>
);
