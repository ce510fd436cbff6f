import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Icon480 } from '~/ui/components/icons/Icon480';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ModalOptions } from './DialogOptions';
import { useDetailsLabels } from './useDetailsLabels';

type Props = {
  options: ModalOptions;
  detailsOpacity: SharedValue<number>;
  isCovered: boolean;
  onShowDetails: () => void;
};

/** What a modal says. More than the window has room for can be scrolled to. */
export const ModalContent = ({ options, detailsOpacity, isCovered, onShowDetails }: Props) => {
  const { icon, iconColor, title, message, details, note } = options;
  const labels = useDetailsLabels();
  const opacity = useAnimatedStyle(() => ({ opacity: 1 - detailsOpacity.get() }));

  return (
    <Animated.View {...useHiddenLayer(isCovered)} style={[styles.box, opacity]}>
      <ScrollView
        alwaysBounceVertical={false}
        style={styles.scrollView}
        contentContainerStyle={[styles.content, icon && styles.contentWithIcon]}
      >
        <View style={styles.statement}>
          {icon && (
            <View style={styles.icon}>
              <Icon480 name={icon} size="small" color={iconColor} />
            </View>
          )}
          {title ? (
            <TextPlain text={title} fontSize={14} fontWeight="bold" style={styles.title} />
          ) : null}
          {message ? <TextPlain text={message} fontSize={14} style={styles.text} /> : null}
        </View>
        {details ? (
          <ButtonShy
            type="action"
            icon="document"
            title={labels.dialogDetailButton}
            onPress={onShowDetails}
            wrapperStyle={styles.detailsButton}
          />
        ) : null}
        {note ? <TextPlain text={note} fontSize={13} style={[styles.text, styles.note]} /> : null}
      </ScrollView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: { flexShrink: 1 },
  scrollView: { flexGrow: 0 },
  content: { paddingTop: 42, paddingBottom: 30, paddingHorizontal: 30 },
  contentWithIcon: { paddingTop: 38 },
  statement: { minHeight: 90, alignItems: 'center', justifyContent: 'center' },
  icon: { paddingBottom: 26 },
  title: { textAlign: 'center', marginBottom: 10 },
  text: { textAlign: 'center' },
  detailsButton: { marginTop: 20 },
  note: { marginTop: 16 },
});
