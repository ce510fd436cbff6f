import { StyleSheet, View } from 'react-native';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { usePanelSummary } from './PanelSummaryContext';
import { HEADER_LINE_HEIGHT } from './panelHeaderHeights';
import { TextWarning } from './TextWarning';

export type PanelHeaderLine = {
  label?: string;
  /** A line without one is left out. */
  value?: string;
  subtleValue?: boolean;
  numeric?: boolean;
  warning?: boolean;
};

type Props = {
  rows: readonly PanelHeaderLine[];
  show: boolean;
  fgColor?: { readonly color: string };
};

const PanelHeaderLineValue = ({
  value,
  subtleValue,
  numeric,
  warning,
  color,
}: PanelHeaderLine & { color: string }) => {
  if (warning) {
    return <TextWarning text={value} />;
  }
  const textProps = {
    text: value,
    fontWeight: subtleValue ? 'normal' : 'bold',
    color,
    lineItem: true,
    numberOfLines: 1,
    style: styles.whole,
  } as const;
  // A number is of use only if all of it is seen.
  return numeric ? (
    <TextNumber {...textProps} adjustsFontSizeToFit />
  ) : (
    <TextPlain {...textProps} fontSize={13} />
  );
};

/** Sums up what the customer has entered in a panel. */
export const PanelHeader = ({
  rows,
  show,
  fgColor = colorScheme.commonColors.payment.fg,
}: Props) => {
  const lines = rows
    .filter(({ value }) => value)
    .map((line, position) => ({ ...line, id: `${position}-${line.label}` }));
  usePanelSummary(lines);
  return (
    <TransitionFade show={show} style={styles.header}>
      <View style={styles.labels}>
        {lines.map(({ id, label }) => (
          <View key={id} style={styles.line}>
            {label ? <TextPlain text={label} fontSize={13} color={fgColor.color} /> : null}
          </View>
        ))}
      </View>
      <View style={styles.values}>
        {lines.map(({ id, ...line }) => (
          <View key={id} style={styles.line}>
            <PanelHeaderLineValue {...line} color={fgColor.color} />
          </View>
        ))}
      </View>
    </TransitionFade>
  );
};

const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', paddingHorizontal: 20, paddingTop: 10 },
  labels: { flexGrow: 1, justifyContent: 'center', paddingRight: '10%' },
  values: { flexShrink: 1, justifyContent: 'center', alignItems: 'flex-end' },
  line: { maxWidth: '100%', height: HEADER_LINE_HEIGHT },
  // Where a browser enlarges texts, it would cut off their lower half.
  whole: { flexShrink: 0 },
});
