import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { nilOrEmpty, notEmpty } from '~/base/helpers/values';
import type { DescriptionEntry } from '~/ui/components/description/DescriptionEntry';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { QuotedText } from './QuotedText';

type Props = {
  title?: string;
  subtitle: string;
  /** Formatted. */
  amount: string;
  /** Shown as a quotation. */
  text?: string;
  descriptionList?: readonly DescriptionEntry[];
  withShadow?: boolean;
  renderLogo?: () => ReactNode;
  renderDetailsButton?: () => ReactNode;
};

/** Unlike on a receipt, a zero is a value that is shown. */
const isShown = ({
  detail,
  hideDescriptionWhenUndefined,
  hideDescriptionWhenEmpty,
}: DescriptionEntry) =>
  !(hideDescriptionWhenUndefined && (detail === '' || detail === undefined || detail === null)) &&
  !(hideDescriptionWhenEmpty && !notEmpty(detail));

/** A card that tells of one transaction. */
export const TransactionDetails = ({
  title,
  subtitle,
  amount,
  text,
  descriptionList = [],
  withShadow = true,
  renderLogo,
  renderDetailsButton,
}: Props) => (
  <View
    style={[
      styles.card,
      { backgroundColor: colorScheme.foregroundColors.light.color },
      withShadow && [styles.shadow, { borderColor: colorScheme.foregroundColors.dark.shade2 }],
    ]}
  >
    <View style={styles.content}>
      <View style={styles.logo}>{renderLogo?.()}</View>
      <View style={styles.names}>
        {nilOrEmpty(title) ? null : <TextPlain text={title} fontSize={14} style={styles.title} />}
        <TextPlain text={subtitle} fontSize={14} />
      </View>
      <View style={styles.amount}>
        <TextBrand text={amount} fontSizeName="bear" numberOfLines={1} adjustsFontSizeToFit />
      </View>
      <QuotedText text={text} />
      <View style={styles.details}>
        {descriptionList.map(
          (entry, index) =>
            isShown(entry) && (
              <DescriptionItem
                // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have the same term
                key={index}
                termText={entry.term}
                detailText={entry.detail}
                withBorder={index < descriptionList.length - 1}
              />
            ),
        )}
      </View>
    </View>
    {renderDetailsButton?.()}
  </View>
);

const styles = StyleSheet.create({
  card: { minHeight: 360 },
  shadow: {
    borderWidth: platformSelect({ ios: StyleSheet.hairlineWidth, android: 1 }),
    ...createDropShadow({
      shadowColor: colorScheme.staticColors.black.color,
      shadowOffset: { width: 0, height: 3 },
      shadowOpacity: 0.26,
      shadowRadius: 4,
    }),
  },
  content: { paddingHorizontal: 30, paddingBottom: 12 },
  logo: { alignItems: 'center', paddingTop: 34, paddingBottom: 14 },
  names: { alignItems: 'center', paddingBottom: 10 },
  title: { marginBottom: 2 },
  amount: { alignItems: 'center', paddingTop: 7, paddingBottom: 26, paddingHorizontal: 10 },
  details: { paddingBottom: 10 },
});
