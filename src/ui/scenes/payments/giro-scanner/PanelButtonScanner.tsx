import { StyleSheet } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PanelButtonContainer } from '../internal/PanelButtonContainer';

type Props = { buttonLabel: string; onPress: () => void };

/** Offers the camera where the customer can also type. */
export const PanelButtonScanner = ({ buttonLabel, onPress }: Props) => {
  const { bg, fg } = colorScheme.commonColors.payment;
  return (
    <PanelButtonContainer
      onPress={onPress}
      backgroundColor={bg.variation3}
      selected={false}
      minHeight={50}
      style={styles.button}
    >
      <Icon80 name="camera" color={fg.color} style={styles.icon} />
      <TextPlain text={buttonLabel} fontSize={13} color={fg.color} />
    </PanelButtonContainer>
  );
};

const styles = StyleSheet.create({
  button: { marginTop: 10 },
  icon: { marginHorizontal: 14 },
});
