import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { InstantPriceGroup } from '~/api/types/securities';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { cardShadow } from '~/ui/components/scene/BoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const SHOWN_GROUPS = 4;

type CardProps = { name: string; onPress: () => void; color?: string };

const InstantPriceGroupCard = ({ name, onPress, color }: CardProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY_SUBTLE}
    onPress={onPress}
    style={[styles.card, cardShadow, { backgroundColor: colorScheme.staticColors.white.color }]}
  >
    <TextPlain text={name} fontWeight="bold" color={color} numberOfLines={1} />
  </TouchableOpacity>
);

type Props = { instantPricesGroups?: readonly InstantPriceGroup[] };

/** Securities that the bank itself buys and sells, by group. */
export const InvestmentInstantPricesHorizontalCardStack = ({ instantPricesGroups }: Props) => {
  const { labels } = useLabelProvider<'instantPriceTitle' | 'instantPriceShowAllLabel'>();
  const { navigateRequest } = useAppNavigation();
  if (!instantPricesGroups) {
    return null;
  }
  return (
    <View>
      <TextPlain
        text={labels.instantPriceTitle}
        fontSize={13}
        fontWeight="bold"
        uppercase
        style={styles.title}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {instantPricesGroups.slice(0, SHOWN_GROUPS).map(({ groupId, groupName, securities }) => (
          <InstantPriceGroupCard
            key={`${groupId} ${groupName}`}
            name={groupName}
            onPress={() =>
              navigateRequest(
                SceneProcedures.instantPricesListScene({
                  securities,
                  securityGroupName: groupName,
                }),
              )
            }
          />
        ))}
        <InstantPriceGroupCard
          name={labels.instantPriceShowAllLabel}
          color={colorScheme.brandColors.brandCTA.bg.color}
          onPress={() =>
            navigateRequest(
              SceneProcedures.investmentInstantPricesListGroupScene({
                instantPriceGroups: instantPricesGroups,
              }),
            )
          }
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginBottom: 5 },
  cards: { paddingHorizontal: 5, paddingVertical: 8 },
  card: {
    width: displayWidth / 2 - 20,
    marginHorizontal: 5,
    paddingHorizontal: 15,
    paddingVertical: 24,
    borderRadius: 12,
  },
});
