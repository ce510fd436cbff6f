import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type ReceiptDetail, ReceiptDetails } from './ReceiptDetails';
import { ReceiptHolePanel } from './ReceiptHolePanel';
import { receiptShadow } from './receiptMeasures';

/** What a receipt says. */
export type ReceiptCardContent = {
  readonly title?: string;
  /** Of the account or card. */
  readonly titleNumber?: string;
  /** The amount, as a rule. */
  readonly subtitle?: string;
  readonly details: readonly ReceiptDetail[];
};

type Props = Partial<ReceiptCardContent> & {
  badgeIcon?: IconN80Name;
  /** Draws a logo above the title. */
  renderIcon?: () => ReactNode;
  topColor?: string;
  bottomColor?: string;
  /** Shows a pen beside the title. */
  onEditText?: () => void;
  renderDetailsButton?: () => ReactNode;
};

const EDIT_BUTTON_WIDTH = 44;

/** Confirms what has been done, in the shape of a paper receipt. */
export const Receipt = ({
  title,
  titleNumber,
  subtitle,
  details = [],
  badgeIcon,
  renderIcon,
  topColor = colorScheme.staticColors.white.color,
  bottomColor = colorScheme.mutedColors.mute2.bg.color,
  onEditText,
  renderDetailsButton,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { color } = colorScheme.mutedColors.mute1.fg;
  return (
    <View>
      <View style={[styles.top, { backgroundColor: topColor }]}>
        {renderIcon?.()}
        {badgeIcon && <BadgeIcon icon80Name={badgeIcon} />}
        <View style={[styles.titleLine, onEditText && { marginLeft: EDIT_BUTTON_WIDTH }]}>
          <TextPlain
            text={title}
            fontSize={14}
            color={color}
            adjustsFontSizeToFit
            style={styles.title}
          />
          {onEditText && (
            <IconN80Button
              name="pen"
              // In browsers there are no hints, and the title alone is no name for a pen.
              accessibilityLabel={[title, generalLabels.accessibilityDoubleTapToEdit]
                .filter(Boolean)
                .join(', ')}
              onPress={onEditText}
              style={styles.editButton}
            />
          )}
        </View>
        {titleNumber ? (
          <TextNumber
            text={titleNumber}
            color={color}
            adjustsFontSizeToFit
            style={styles.titleNumber}
          />
        ) : null}
        {subtitle ? (
          <View style={[styles.subtitle, onEditText && styles.belowButton]}>
            <TextBrand text={subtitle} fontSizeName="lion" numberOfLines={1} adjustsFontSizeToFit />
          </View>
        ) : null}
      </View>
      <ReceiptHolePanel upperColor={topColor} bottomColor={bottomColor} />
      <View style={[styles.bottom, { backgroundColor: bottomColor }]}>
        <View style={styles.details}>
          <ReceiptDetails details={details} />
        </View>
        {renderDetailsButton?.()}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  top: {
    // The bank's own texts may be long.
    minHeight: 190,
    paddingTop: 20,
    paddingHorizontal: 25,
    alignItems: 'center',
    justifyContent: 'center',
    ...receiptShadow,
  },
  titleLine: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  title: { textAlign: 'center', flexShrink: 1 },
  editButton: { maxHeight: 32 },
  titleNumber: { textAlign: 'center', marginTop: 8 },
  // As wide as the paper at most, so that a large amount shrinks.
  subtitle: { maxWidth: '100%', marginTop: 6 },
  belowButton: { marginTop: 0 },
  bottom: receiptShadow,
  details: { paddingHorizontal: 20, paddingTop: 10, paddingBottom: 20 },
});
