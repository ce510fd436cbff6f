import { StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = {
  toggleMoreLabel: string;
  toggleLessLabel: string;
  onPress: () => void;
  showMoreContent: boolean;
};

/** Opens and closes the rest of a list. */
export const TKVisibiltyButton = ({
  toggleMoreLabel,
  toggleLessLabel,
  onPress,
  showMoreContent,
}: Props) => (
  <View>
    <TransitionFade show={!showMoreContent} durationIn={200} durationOut={200}>
      <ButtonShy type="action" title={toggleMoreLabel} iconRight="chevronDown" onPress={onPress} />
    </TransitionFade>
    <TransitionFade
      show={showMoreContent}
      durationIn={200}
      durationOut={200}
      style={StyleSheet.absoluteFill}
    >
      <ButtonShy type="action" title={toggleLessLabel} iconRight="chevronUp" onPress={onPress} />
    </TransitionFade>
  </View>
);
