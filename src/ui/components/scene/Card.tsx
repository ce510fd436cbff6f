import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  children?: ReactNode;
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  withShadow?: boolean;
};

export const Card = ({ children, title, containerStyle, withShadow = true }: Props) => (
  <View style={[styles.card, withShadow && styles.shadow, containerStyle]}>
    {title ? (
      <View style={styles.title}>
        <TextBrand fontSizeName="rabbit" text={title} />
      </View>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: colorScheme.staticColors.white.color,
  },
  shadow: createDropShadow(
    {
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 2 },
      shadowRadius: 4,
      shadowOpacity: 0.2,
    },
    { elevation: 2 },
  ),
  title: { paddingTop: 26, paddingBottom: 8 },
});
