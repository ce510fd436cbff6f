import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { Spot } from '~/ui/components/spot/Spot';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ConfirmationPayload } from './shared/useConfirmation';

const Confirmation = ({ route, navigation }: SceneProps<ConfirmationPayload>) => {
  const { title, text, icon = 'checkmark', closeButtonLabel } = route.params.payload;
  return (
    <HubSpokeContainer>
      <View style={styles.block}>
        <Spot
          renderContent={() => (
            <View
              style={[styles.content, { backgroundColor: colorScheme.staticColors.white.color }]}
            >
              <BadgeIcon icon80Name={icon} />
              <View style={styles.title}>
                <TextBrand text={title} fontSizeName="rabbit" />
              </View>
              <TextPlain text={text} fontSize={14} style={styles.text} />
            </View>
          )}
          buttons={
            closeButtonLabel === undefined
              ? undefined
              : [{ title: closeButtonLabel, onPress: () => navigation.goBack() }]
          }
        />
      </View>
    </HubSpokeContainer>
  );
};

export const ConfirmationScene = sceneConnect(Confirmation, { sceneType: SceneType.CONFIRMATION });

const styles = StyleSheet.create({
  block: { paddingTop: 40 },
  content: { padding: 30, alignItems: 'center' },
  title: { marginTop: 38 },
  text: { textAlign: 'center', paddingVertical: 10 },
});
