/*
 * Draws one currency as a flag with its text beside it.
 */
import { StyleSheet, View } from 'react-native';
import { BadgeFlag } from '~/ui/components/badges/BadgeFlag';
import { TextPlain } from '~/ui/components/text/TextPlain';

/**
 * The converter module uses the country code as list key, so it should not occur twice in a
 * column.
 */
export type CurrencyPreview = {
  /** Whose flag is shown. */
  readonly countryCode: string;
  /**
   * Shown as given; it is not derived from the country code.
   */
  readonly currency: string;
};

type Props = { preview: CurrencyPreview; badgeSize: 'extra-tiny' | 'small' };

export const CurrencyPreviewBadge = ({ preview, badgeSize }: Props) => (
  <View style={styles.row}>
    <BadgeFlag country={preview.countryCode} size={badgeSize} />
    <TextPlain text={preview.currency} accessibilityRole={undefined} style={styles.code} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  code: { marginLeft: 10 },
});
