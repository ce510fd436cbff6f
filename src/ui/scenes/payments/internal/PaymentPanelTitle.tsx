import { StyleSheet } from 'react-native';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const PaymentPanelTitle = ({ title }: { title: string }) => (
  <TextBrand
    text={title}
    fontSizeName="cat"
    color={colorScheme.commonColors.payment.fg.color}
    style={styles.title}
  />
);

const styles = StyleSheet.create({ title: { marginTop: 50, marginBottom: 10 } });
