import { StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

const { newMessage } = obtainFunctionalTestElements(SceneType.COMMUNICATION_ENTRY);

type Props = { title: string; show: boolean; onPress: () => void };

export const HeaderRight = ({ title, show, onPress }: Props) => (
  <NavigationHeaderUI style={styles.area}>
    <TransitionFade show={show}>
      <ButtonPlain title={title} type="light" size="small" testID={newMessage} onPress={onPress} />
    </TransitionFade>
  </NavigationHeaderUI>
);

const styles = StyleSheet.create({
  area: { height: NAVIGATION_BAR_HEIGHT, justifyContent: 'center', marginRight: 15 },
});
