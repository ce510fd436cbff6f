import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { NavigationHeaderUI } from './NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from './navigationSizes';

type Props = Omit<ComponentProps<typeof IconN80Button>, 'name' | 'style'> & { icon: IconN80Name };

/** An icon button for the right slot of a navigation bar. */
export const HeaderIconButton = ({ icon, ...buttonProps }: Props) => (
  <NavigationHeaderUI style={styles.area}>
    <IconN80Button {...buttonProps} name={icon} style={styles.button} />
  </NavigationHeaderUI>
);

const styles = StyleSheet.create({
  area: { height: NAVIGATION_BAR_HEIGHT, justifyContent: 'center' },
  button: { marginRight: 15 },
});
