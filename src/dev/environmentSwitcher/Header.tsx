import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { EnvNavigation } from './environmentRoutes';

const HEADER_HEIGHT = 60;

export const EmptyHeader = () => <View style={styles.bar} />;

export const Header = ({ title, hasCloser = true }: { title?: string; hasCloser?: boolean }) => {
  const { goBack } = useNavigation<EnvNavigation>();
  const { top } = useSafeAreaInsets();
  return (
    <>
      <View style={[styles.bar, { paddingTop: top, height: HEADER_HEIGHT + top }]}>
        <TextPlain text={title} fontWeight="bold" accessibilityRole="header" />
        {hasCloser && (
          <IconN80Button
            name="closeMedium"
            accessibilityLabel="Close"
            onPress={goBack}
            style={[styles.closer, { top }]}
          />
        )}
      </View>
      <Ruler color={colorScheme.foregroundColors.dark.shade1} />
    </>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
  },
  closer: { position: 'absolute', right: 15, height: HEADER_HEIGHT },
});
