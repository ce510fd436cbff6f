import { StyleSheet, View } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';

/** How many things wait behind a tile or an icon; nothing is shown for none. */
export const CountBadge = ({ count }: { count?: number | string }) => (
  <FadeGroup show={count !== undefined && count !== 0 && count !== ''} style={styles.center}>
    <View
      style={[styles.pill, { backgroundColor: colorScheme.commonColors.notification.bg.color }]}
    >
      <TextPlain
        text={String(count)}
        fontSize={13}
        fontWeight="bold"
        color={colorScheme.brandColors.brandCTA.fg.color}
      />
    </View>
  </FadeGroup>
);

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  pill: {
    height: 26,
    minWidth: 26,
    borderRadius: 13,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    ...createDropShadow(
      {
        shadowColor: 'black',
        shadowOffset: { width: 0, height: 3 },
        shadowRadius: 3,
        shadowOpacity: 0.16,
      },
      { elevation: 2 },
    ),
  },
});
