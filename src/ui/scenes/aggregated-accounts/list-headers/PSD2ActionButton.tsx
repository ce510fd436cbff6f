import { StyleSheet, View } from 'react-native';
import { TinkCredentialStatus } from '~/api/types/tink';
import { Button } from '~/ui/components/buttons/Button';
import { Spinner } from '~/ui/components/loading/Spinner';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';

type Props = {
  title: string;
  status?: TinkCredentialStatus;
  color?: string;
  onPress: () => void;
};

/** Gives way to a spinner while the other bank's data is being read. */
export const PSD2ActionButton = ({
  title,
  status,
  color = colorScheme.mutedColors.mute1.fg.color,
  onPress,
}: Props) => (
  <View style={styles.area}>
    {status === TinkCredentialStatus.UPDATING ? (
      <Spinner type={SpinnerAnimations.SECONDARY_SPINNER} colorTheme="light" />
    ) : (
      <Button type="normal" size="small" title={title} color={color} onPress={onPress} />
    )}
  </View>
);

const styles = StyleSheet.create({
  area: { height: 60, alignItems: 'center', justifyContent: 'center' },
});
