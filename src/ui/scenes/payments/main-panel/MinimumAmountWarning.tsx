import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { minimumAmountFormatted: string; enableWarning: boolean; color: string };

/** Tells the smallest amount, and stands out when the customer's own is smaller. */
export const MinimumAmountWarning = ({ minimumAmountFormatted, enableWarning, color }: Props) => {
  useAnnouncement(enableWarning && minimumAmountFormatted);
  return (
    <View
      style={[
        styles.box,
        enableWarning && { backgroundColor: colorScheme.staticColors.white.color },
      ]}
    >
      <TextPlain
        text={minimumAmountFormatted}
        fontSize={14}
        color={enableWarning ? colorScheme.spotColors.red.color : color}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    height: 24,
    paddingHorizontal: 12,
    borderRadius: 8,
    marginVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
