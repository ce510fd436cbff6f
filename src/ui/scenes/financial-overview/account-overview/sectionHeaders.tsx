import { StyleSheet, View } from 'react-native';
import type { TarnAccountHolder, TinkAccountHolder } from '~/api/types/accountHolders';
import { Button } from '~/ui/components/buttons/Button';
import { styling } from '~/ui/components/layout/styling';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PSD2AccountListGroupHeader } from '~/ui/scenes/aggregated-accounts/shared/PSD2AccountListGroupHeader';
import { HeaderDecoration } from './HeaderDecoration';
import { TARN_ACCOUNT_SECTION_FOOTER_HEIGHT, TINK_SECTION_FOOTER_HEIGHT } from './overviewMeasures';

type TarnHeaderProps = { accountHolder: TarnAccountHolder; height: number };

export const TarnAccountSectionHeader = ({ accountHolder, height }: TarnHeaderProps) => (
  <View style={[styles.tarnHeader, { height }]}>
    <TextBrand
      text={accountHolder.name}
      fontSizeName="rabbit"
      color={colorScheme.mutedColors.mute1.fg.color}
      numberOfLines={1}
    />
  </View>
);

export const TarnAccountSectionFooter = () => (
  <View style={{ height: TARN_ACCOUNT_SECTION_FOOTER_HEIGHT }} />
);

type TinkHeaderProps = { accountHolder: TinkAccountHolder; firstChild: boolean };

export const TinkAccountSectionHeader = ({ accountHolder, firstChild }: TinkHeaderProps) => {
  const { bg, fg } = colorScheme.mutedColors.mute2;
  return (
    <View style={styles.fill}>
      {firstChild && <HeaderDecoration backgroundColor={bg.color} />}
      <View style={[styles.fill, { backgroundColor: bg.color }, !firstChild && styles.centered]}>
        <PSD2AccountListGroupHeader accountHolder={accountHolder} color={fg.color} />
      </View>
    </View>
  );
};

type TinkFooterProps = {
  title: string;
  text: string;
  buttonTitle: string;
  startCreateFlow: () => void;
};

/** Invites the customer to connect another bank. */
export const TinkSectionFooter = ({
  title,
  text,
  buttonTitle,
  startCreateFlow,
}: TinkFooterProps) => (
  <View
    style={[
      styles.centered,
      styles.tinkFooter,
      { backgroundColor: colorScheme.mutedColors.mute2.bg.color },
    ]}
  >
    <TextPlain
      accessibilityRole="header"
      text={title}
      fontWeight="black"
      color={colorScheme.mutedColors.mute1.fg.color}
      defaultTextAlign="center"
    />
    <TextBody text={text} defaultTextAlign="center" />
    <Button type="submit" title={buttonTitle} onPress={startCreateFlow} />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centered: { justifyContent: 'center' },
  tarnHeader: {
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: styling.listItem.paddingHorizontal,
    paddingBottom: 10,
  },
  tinkFooter: {
    height: TINK_SECTION_FOOTER_HEIGHT,
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: styling.sceneMarginLarge,
  },
});
