import { StyleSheet, View } from 'react-native';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextPlain } from '~/ui/components/text/TextPlain';

export const TKQuestionDescription = ({ title, text }: { title: string; text?: string }) => (
  <View style={styles.question}>
    <TextPlain text={title} fontSize={13} fontWeight="bold" accessibilityRole="header" />
    {text ? <TextBody text={text} fontSize={13} /> : null}
  </View>
);

const styles = StyleSheet.create({
  question: { gap: 4, paddingVertical: 20, paddingHorizontal: 26 },
});
