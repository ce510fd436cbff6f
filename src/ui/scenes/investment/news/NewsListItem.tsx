import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { InvestmentNewsItem } from '~/api/types/securities';
import { toLocalDay } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Label } from '~/ui/scenes/investment/shared/Label';

type Props = { news: InvestmentNewsItem; paddingLeft?: number; paddingRight?: number };

export const NewsListItem = ({
  news: { newsCombinedKey, createdDate, header },
  paddingLeft = 0,
  paddingRight = 0,
}: Props) => {
  const { formatTime, formatShortDate } = useIntl();
  const { navigateRequest } = useAppNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      onPress={() => navigateRequest(MutedSceneProcedures.newsDetailsScene({ newsCombinedKey }))}
      style={[
        styles.row,
        { paddingLeft, paddingRight, borderColor: colorScheme.foregroundColors.dark.shade1 },
      ]}
    >
      <View style={styles.texts}>
        <View style={styles.time}>
          <Label text={formatTime(createdDate)} />
          <Label text={formatShortDate(toLocalDay(createdDate))} />
        </View>
        <TextPlain text={header} fontSize={14} fontWeight="bold" />
      </View>
      <Icon80 name="chevronRight" />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15, borderBottomWidth: 1 },
  texts: { flex: 1, marginRight: 10 },
  time: { flexDirection: 'row', columnGap: 12 },
});
