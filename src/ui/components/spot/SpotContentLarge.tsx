import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconMapN480 } from '~/ui/components/icons/IconMapN480';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  title: string;
  body?: string;
  showIcon?: boolean;
  /** Only makes room above the title. */
  icon?: unknown;
  style?: StyleProp<ViewStyle>;
};

export const SpotContentLarge = ({ title, body, showIcon = false, icon, style }: Props) => {
  const { color } = colorScheme.foregroundColors.dark;
  return (
    <View style={[styles.content, style]}>
      {showIcon && (
        <ImageInaccessible
          source={IconMapN480.pictureTempleRecycle}
          style={styles.picture}
          testID="imageFingerprint"
        />
      )}
      <View style={[styles.texts, icon ? styles.belowIcon : undefined]}>
        <TextPlain
          text={title}
          fontSize={20}
          fontWeight="black"
          color={color}
          style={styles.title}
        />
        {body ? <TextPlain text={body} color={color} style={styles.body} /> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 30, paddingBottom: 40, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 96, height: 96 },
  texts: { paddingHorizontal: '10%' },
  belowIcon: { paddingTop: 20 },
  title: { textAlign: 'center', lineHeight: 26, paddingBottom: 10 },
  body: { textAlign: 'center', lineHeight: 22 },
});
