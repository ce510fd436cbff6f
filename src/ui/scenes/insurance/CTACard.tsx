import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { Card } from '~/ui/components/scene/Card';
import { TextBody } from '~/ui/components/text/TextBody';

type Props = {
  title: string;
  body: string;
  buttonTitle: string;
  buttonIcon?: IconN80Name;
  onPress: () => unknown;
  disabled?: boolean;
};

/** Suggests something to the customer. */
export const CTACard = ({
  title,
  body,
  buttonTitle,
  buttonIcon,
  onPress,
  disabled = false,
}: Props) => (
  <Card title={title}>
    <View style={styles.content}>
      <TextBody text={body} fontSize={13} defaultTextAlign="center" />
      <ButtonPlain
        type="action"
        title={buttonTitle}
        icon={buttonIcon}
        disabled={disabled}
        onPress={onPress}
      />
    </View>
  </Card>
);

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 20 } });
