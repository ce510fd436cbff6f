import { StyleSheet } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = { failedAttempts: number; isShown: boolean };

/** The second time, in red: one attempt is left. */
export const FailedAttemptText = ({ failedAttempts, isShown }: Props) => {
  const { labels } = useLabelProvider<'failedAttempt1' | 'failedAttempt2'>();
  const isLastWarning = failedAttempts > 1;
  const text = isLastWarning ? labels.failedAttempt2 : labels.failedAttempt1;
  useAnnouncement(isShown && text);
  return (
    <TransitionFade show={isShown} durationIn={600} style={styles.text}>
      <TextPlain
        text={text}
        fontSize={13}
        color={
          isLastWarning ? colorScheme.spotColors.red.color : colorScheme.foregroundColors.dark.color
        }
      />
    </TransitionFade>
  );
};

const styles = StyleSheet.create({ text: { marginTop: '7%', alignItems: 'center' } });
