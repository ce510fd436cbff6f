/*
 * Shows a theme's name, with a badge while the edited colours differ from those they are compared
 * to. replaceEqualDeep returns its first argument when both are deeply equal, so the identity
 * check compares contents: turning brand1 from #003946 into #C6DFE2 shows the badge, and turning
 * it back hides it, though colorConfig is a new object.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorConfig } from '~/ui/components/theme/ColorConfig';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { themeName?: string; colorConfig: ColorConfig; orgColorConfig: ColorConfig };

const ModifiedBadge = () => {
  // Read while drawing: the badge has the running app's action colours, not the edited ones.
  const { bg, fg } = colorScheme.actionColors.action;
  return (
    <View style={[styles.badge, { backgroundColor: bg.color }]}>
      <TextPlain text="Modified" fontSize={10} color={fg.color} />
    </View>
  );
};

export const ColorThemeTitle = ({ themeName, colorConfig, orgColorConfig }: Props) => (
  <View style={styles.row}>
    <TextPlain text={themeName} />
    {replaceEqualDeep(orgColorConfig, colorConfig) !== orgColorConfig && <ModifiedBadge />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { height: 20, justifyContent: 'center', paddingHorizontal: 10, borderRadius: 10 },
});
