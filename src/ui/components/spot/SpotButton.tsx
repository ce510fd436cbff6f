import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';

export const BUTTON_HEIGHT = 70;

/** A button that fills its part of the row at the bottom of a card. */
export const SpotButton = (props: ComponentProps<typeof ButtonShy>) => (
  <View style={styles.cell}>
    <ButtonShy {...props} style={[styles.content, props.style]} />
  </View>
);

const styles = StyleSheet.create({ cell: { flex: 1 }, content: { height: BUTTON_HEIGHT } });
