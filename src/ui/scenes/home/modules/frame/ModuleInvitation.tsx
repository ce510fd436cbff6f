/*
 * Draws a dashboard card with a header, a text and an optional button, moved with the list by the
 * standard animation. The button has no press handler of its own: the touchable around the content
 * takes the press. Without a button text the same content goes into a plain view. Sizes depend on
 * the module's height and on the device's.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { deviceHeightFork } from '~/base/config/deviceInfo';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { DashboardModuleProps } from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleStandardAnimation } from './ModuleStandardAnimation';
import { ModuleStandardBackground } from './ModuleStandardBackground';

type Props = DashboardModuleProps & {
  textHeader: string;
  textBody: string;
  /** Without it, the card takes no presses. */
  textButton?: string;
  /**
   * Required even for a card without a button text, where it is not called.
   */
  onPress: () => void;
  headerLines: number;
  bodyLines?: number;
};

/** A card that says something and leads somewhere. All of it is the button. */
export const ModuleInvitation = ({
  textHeader,
  textBody,
  textButton,
  onPress,
  headerLines,
  bodyLines,
  ...module
}: Props) => {
  // Called whether or not there is a button, since a hook may not depend on a condition.
  const press = useSinglePress(onPress);
  // Exactly 280 still counts as low.
  const isTall = module.height > 280;
  // Built once for both branches below, so the card looks the same with and without a press.
  const content = (
    <>
      <TextBrand
        text={textHeader}
        fontSizeName={isTall ? 'cat' : 'rabbit'}
        numberOfLines={headerLines}
        style={isTall ? styles.tallHeader : styles.header}
      />
      <TextPlain text={textBody} numberOfLines={bodyLines} {...body} />
      {textButton && <ButtonPlain type="action" elevated viewButton title={textButton} />}
    </>
  );
  return (
    <ModuleStandardAnimation {...module}>
      <ModuleStandardBackground>
        {textButton ? (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={ACTIVE_OPACITY_SUBTLE}
            onPress={press}
            style={styles.content}
          >
            {content}
          </TouchableOpacity>
        ) : (
          <View style={styles.content}>{content}</View>
        )}
      </ModuleStandardBackground>
    </ModuleStandardAnimation>
  );
};

/**
 * Must stand before the styles, which read it as the module loads. The low header splits it into 4
 * of padding and the rest as margin: a gap of 10 becomes 4 + 6.
 */
const headerGap = deviceHeightFork(6, 10);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  // Letters such as "g" reach below so low a line.
  header: { lineHeight: 20, paddingBottom: 4, marginBottom: headerGap - 4 },
  tallHeader: { lineHeight: 30, marginBottom: headerGap },
  body: {
    textAlign: 'center',
    lineHeight: deviceHeightFork(16, 24),
    marginBottom: deviceHeightFork(10, 30),
  },
});

/**
 * Stands after the styles it reads. The component may use it although it is defined further up,
 * because it reads it only when rendering.
 */
const body = { fontSize: deviceHeightFork(13, 16), style: styles.body };
