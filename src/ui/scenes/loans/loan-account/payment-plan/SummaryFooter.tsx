/*
 * Renders a bar with the summary label and year on the left and a ready-formatted sum on the
 * right, kept clear of the device's bottom inset.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** What the customer pays in a year. */
export const SummaryFooter = ({ year, sum }: { year: number; sum: string }) => {
  const { labels } = useLabelProvider<'summary'>(SceneType.ACCOUNT_LOAN_PAYMENT_PLAN);
  // The inset is added to the height and taken off again as padding, so the texts keep a height of
  // 58: an inset of 34 gives a bar of 92.
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.footer,
        {
          height: 58 + bottom,
          paddingBottom: bottom,
          backgroundColor: colorScheme.mutedColors.mute1.bg.color,
        },
      ]}
    >
      <TextPlain text={`${labels.summary} ${year}`} fontSize={13} />
      <TextPlain text={sum} fontSize={18} fontWeight="bold" />
    </View>
  );
};

/**
 * The negative offset casts the shadow upwards, towards the list; `elevation` is Android's setting
 * and has no direction.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 30,
    ...createDropShadow(
      {
        shadowColor: 'black',
        shadowOffset: { width: 0, height: -2 },
        shadowRadius: 4,
        shadowOpacity: 0.12,
      },
      { elevation: 8 },
    ),
  },
});
