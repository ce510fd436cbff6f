import { StyleSheet, View } from 'react-native';
import { useChangeAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  text?: string;
  /** What the value is of, for those who hear that it has changed. */
  label?: string;
  color?: string;
};

export const BoldValue = ({ text, label, color }: Props) => {
  useChangeAnnouncement([label, text].filter(Boolean).join(' '));
  return (
    <View style={styles.box}>
      <TextPlain
        text={text}
        fontSize={20}
        fontWeight="black"
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        accessibilityRole={undefined}
        style={styles.text}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // A text that was shrunk stays on the line of the buttons beside it.
  box: { alignSelf: 'stretch', justifyContent: 'center', minHeight: 24, paddingHorizontal: 10 },
  text: { textAlign: 'center' },
});
