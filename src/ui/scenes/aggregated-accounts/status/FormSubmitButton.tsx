import { StyleSheet, View } from 'react-native';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  title: string;
  onPress: () => unknown;
  disabled?: boolean;
  backgroundColor?: string;
};

/** Hides what is scrolled under it. */
export const FormSubmitButton = ({
  backgroundColor = colorScheme.staticColors.white.color,
  ...buttonProps
}: Props) => (
  <View style={styles.bar}>
    <SceneFooterButton {...buttonProps} backgroundColor={backgroundColor} />
  </View>
);

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
