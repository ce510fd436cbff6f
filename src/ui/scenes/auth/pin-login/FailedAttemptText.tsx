import { StyleSheet } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = { failedAttempts: number; isShown: boolean };

/** The second time, in red: one attempt is left. */
export const FailedAttemptText = ({ failedAttempts, isShown }: Props) => {
  const { labels } = useLabelProvider<'failedAttempt1' | 'failedAttempt2'>();
  const isLastWarning = failedAttempts > 1;
  return (
    <TransitionFade show={isShown} durationIn={600} aria-live="polite" style={styles.text}>
      <TextPlain
        text={isLastWarning ? labels.failedAttempt2 : labels.failedAttempt1}
        fontSize={13}
        color={
          isLastWarning ? colorScheme.spotColors.red.color : colorScheme.foregroundColors.dark.color
        }
      />
    </TransitionFade>
  );
};

const styles = StyleSheet.create({ text: { marginTop: '7%', alignItems: 'center' } });
