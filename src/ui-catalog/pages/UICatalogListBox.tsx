import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  ListBoxBackground,
  type ListBoxBackgroundProps,
} from '~/ui/components/list-boxes/ListBoxBackground';
import { ListBoxCheckmarkView } from '~/ui/components/list-boxes/ListBoxCheckmarkView';
import { ListBoxTouchBadgeIcon } from '~/ui/components/list-boxes/ListBoxTouchBadgeIcon';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';
import { AgreementBoxes } from './list-box/AgreementBoxes';
import { DocumentBoxes } from './list-box/DocumentBoxes';

const backgrounds: { text: string; props?: ListBoxBackgroundProps }[] = [
  { text: 'Default' },
  { text: 'Outline', props: { outline: true, showDropShadow: false } },
  { text: 'Disabled', props: { disabled: true } },
  { text: 'No shadow', props: { showDropShadow: false } },
];

export const UICatalogListBox = () => {
  const [isActive, setIsActive] = useState(false);
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        <UICatalogSection text="ListBoxTouchBadgeIcon">
          <ListBoxTouchBadgeIcon
            badgeIcon="bankBuilding"
            accessibilityLabel="Bank"
            iconButtonRight="threeDotsVertical"
            iconButtonRightLabel="Menu"
            onPress={doNothing}
            onIconButtonRightPress={doNothing}
          />
          <ListBoxTouchBadgeIcon
            badgeIcon="bankBuilding"
            accessibilityLabel="Bank"
            iconButtonRight="arrowBox"
          />
        </UICatalogSection>
        <AgreementBoxes />
        <DocumentBoxes />
        <UICatalogSection text="ListBoxCheckmarkView">
          <ListBoxBackground>
            <ListBoxCheckmarkView active={isActive} onPress={setIsActive}>
              <View />
            </ListBoxCheckmarkView>
          </ListBoxBackground>
        </UICatalogSection>
        <UICatalogSection text="ListBoxBackground">
          {backgrounds.map(({ text, props }) => (
            <ListBoxBackground key={text} {...props}>
              <View style={styles.centered}>
                <TextPlain text={text} />
              </View>
            </ListBoxBackground>
          ))}
        </UICatalogSection>
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
