import { StyleSheet, View } from 'react-native';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  title: string;
  message: string;
  icon: IconN80Name;
  /** The button is shown only with its action. */
  buttonLabel?: string;
  onButtonPress?: () => void;
};

/** Confirms a change that has no details to show. */
export const SimpleActionReceipt = ({
  title,
  message,
  icon,
  buttonLabel,
  onButtonPress,
}: Props) => (
  <View style={styles.frame}>
    <View style={[styles.card, { backgroundColor: colorScheme.staticColors.white.color }]}>
      <View style={styles.body}>
        <BadgeIcon icon80Name={icon} />
        <View style={styles.title}>
          <TextBrand text={title} fontSizeName="rabbit" />
        </View>
        <TextPlain text={message} fontSize={14} style={styles.message} />
      </View>
      {onButtonPress && buttonLabel && (
        <View style={[styles.footer, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
          <ButtonShy type="action" title={buttonLabel} onPress={onButtonPress} />
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0, paddingHorizontal: 40, paddingTop: 40 },
  card: createDropShadow(),
  body: { alignItems: 'center', paddingTop: 40, paddingBottom: 65, paddingHorizontal: 30 },
  title: { marginTop: 20 },
  message: { textAlign: 'center', paddingTop: 20 },
  footer: { borderTopWidth: 1, paddingVertical: 10 },
});
