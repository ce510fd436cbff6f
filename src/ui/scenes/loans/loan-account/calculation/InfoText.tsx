/*
 * Renders a bold title, announced to screen readers as a header, above a body text; `OptionForm`
 * puts it at the top of its scrolling part.
 */
import { StyleSheet, View } from 'react-native';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { title: string; body: string };

/** Says what a step of the calculation is for. */
export const InfoText = ({ title, body }: Props) => (
  <View style={styles.text}>
    <TextPlain text={title} fontSize={14} fontWeight="bold" accessibilityRole="header" />
    <TextBody text={body} fontSize={13} />
  </View>
);

const styles = StyleSheet.create({
  text: { gap: 4, paddingVertical: 20, paddingHorizontal: 26 },
});
