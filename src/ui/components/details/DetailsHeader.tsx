/*
 * Draws the coloured top of a details screen: badge and supertitle centred, then the title and
 * whatever children belong below it. `DetailsHeader` works out the colours from a colour pair and
 * leaves the background to `DetailsHeaderContainer`, which can also be used alone with a colour of
 * its own. The text colour always follows the pair, even where `backgroundColor` replaces its
 * background.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import type { IconN112Name } from '~/ui/components/icons/IconMapN112';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type ContainerProps = { backgroundColor: string; children?: ReactNode };

/** Its colour goes on above it, where the screen is pulled down. */
export const DetailsHeaderContainer = ({ backgroundColor, children }: ContainerProps) => (
  <View style={{ backgroundColor }}>
    <View style={[styles.backdrop, { backgroundColor }]} />
    {children}
  </View>
);

type Props = {
  badgeIcon80?: IconN80Name;
  badgeIcon112?: IconN112Name;
  /**
   * Does not exclude the named icons: if both are given, this one is drawn above them.
   */
  badgeIconCustomComponent?: ReactNode;
  /** Without it the children aren't drawn either. */
  title?: string;
  supertitel?: string;
  colorPairBrandVariation?: ColorPair;
  /** Instead of the pair's. */
  backgroundColor?: string;
  /**
   * Spread after the defaults, so it can replace the font size, the colour or the single-line
   * limit. Its `style` is merged separately, after the spread; otherwise it would discard the gap
   * kept between the title and the children.
   */
  titleProps?: Partial<ComponentProps<typeof TextBrand>>;
  children?: ReactNode;
};

/** What a screen of details is about. */
export const DetailsHeader = ({
  badgeIcon80,
  badgeIcon112,
  badgeIconCustomComponent,
  title,
  supertitel,
  colorPairBrandVariation = colorScheme.mutedColors.mute1,
  backgroundColor = colorPairBrandVariation.bg.color,
  titleProps,
  children,
}: Props) => {
  const { color } = colorPairBrandVariation.fg;
  return (
    <DetailsHeaderContainer backgroundColor={backgroundColor}>
      <View style={styles.content}>
        <View style={styles.center}>
          {badgeIconCustomComponent}
          {badgeIcon80 || badgeIcon112 ? (
            <BadgeIcon icon80Name={badgeIcon80} icon112Name={badgeIcon112} />
          ) : null}
          {supertitel ? (
            <TextPlain text={supertitel} color={color} style={styles.supertitle} />
          ) : null}
        </View>
        {title ? (
          <>
            <TextBrand
              text={title}
              fontSizeName="cat"
              color={color}
              numberOfLines={1}
              adjustsFontSizeToFit
              {...titleProps}
              style={[children ? styles.titleAbove : undefined, titleProps?.style]}
            />
            {children}
          </>
        ) : null}
      </View>
    </DetailsHeaderContainer>
  );
};

/**
 * The backdrop is anchored to the bottom of the container and is one display height tall. With a
 * header 200 high on a display of 800 it therefore reaches 600 above the header's top edge. Being
 * absolute, it takes no room in the layout, and it must be drawn before the children to stay
 * behind them.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', left: 0, right: 0, bottom: 0, height: displayHeight },
  content: { paddingVertical: '6%', paddingHorizontal: 20 },
  center: { alignItems: 'center' },
  supertitle: { marginTop: 20, textAlign: 'center' },
  titleAbove: { marginBottom: 16 },
});
