import { type ReactElement, useRef } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { ImageAccessible } from '~/ui/components/icons/ImageAccessible';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MarketingOverlayActions } from '~/ui/scenes/home/shared/MarketingOverlayActions';
import { isMarketingOverlayCta, type MarketingOverlayCta } from './MarketingOverlayCta';

type Props = {
  id: string;
  imageUrl: string;
  accessibilityLabelImageAltText: string;
  textHeader: string;
  textBody: string;
  cta?: MarketingOverlayCta | ReactElement;
  testID?: string;
  closeTestID?: string;
};

const useDismiss = (id: string) => {
  const dispatch = useDispatch();
  const { navigateGoBack } = useAppNavigation();
  const isDismissed = useRef(false);
  return () => {
    // The card can still be touched while it leaves, and going back twice leaves the screen below.
    if (!isDismissed.current) {
      isDismissed.current = true;
      dispatch(MarketingOverlayActions.dismiss(id));
      navigateGoBack();
    }
  };
};

/** A card that floats over the current screen. A tap beside it closes it. */
export const MarketingOverlayBaseView = ({
  id,
  imageUrl,
  accessibilityLabelImageAltText,
  textHeader,
  textBody,
  cta,
  testID,
  closeTestID,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const { generalLabels } = useLabelProvider();
  const dismiss = useDismiss(id);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <Pressable
        accessible={false}
        aria-hidden
        tabIndex={-1}
        onPress={dismiss}
        style={StyleSheet.absoluteFill}
      />
      <View accessibilityViewIsModal style={styles.card} testID={testID}>
        <ImageAccessible
          source={{ uri: imageUrl }}
          accessibilityLabel={accessibilityLabelImageAltText}
          resizeMode="cover"
          style={styles.image}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={generalLabels.accessibilityNavigationCloseButton}
          activeOpacity={ACTIVE_OPACITY_SUBTLE}
          onPress={dismiss}
          style={styles.closer}
          testID={closeTestID}
        >
          <BadgeIcon size="tiny" icon80Name="close" />
        </TouchableOpacity>
        <View style={styles.text}>
          <TextBrand text={textHeader} fontSizeName="cat" left style={styles.header} />
          <TextPlain text={textBody} />
        </View>
        {cta && (
          <View style={styles.action}>
            {isMarketingOverlayCta(cta) ? (
              <ButtonPlain
                type="action"
                size="normal"
                elevated
                title={cta.buttonText}
                onPress={cta.onPressHandler}
                testID={cta.testID}
              />
            ) : (
              cta
            )}
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
  card: {
    height: 530,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colorScheme.staticColors.white.color,
  },
  image: { height: 200 },
  closer: { position: 'absolute', top: 10, right: 10 },
  text: { height: 240, padding: 20, overflow: 'hidden' },
  header: { lineHeight: 32, marginBottom: 10 },
  action: { height: 90, alignItems: 'center', justifyContent: 'center' },
});
