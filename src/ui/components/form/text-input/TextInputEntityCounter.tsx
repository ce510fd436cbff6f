import { StyleSheet } from 'react-native';
import { TextLabel } from './TextLabel';

export const getCounter = (value: string | undefined, limit: number) => {
  const { length } = value ?? '';
  const isExceeded = limit > 0 && length > limit;
  return { isExceeded, text: isExceeded ? String(limit - length) : `${length} / ${limit}` };
};

type Props = {
  value?: string;
  maxLength?: number;
  show?: boolean;
  color?: string;
  errorColor?: string;
};

export const TextInputEntityCounter = ({ value, maxLength, show, color, errorColor }: Props) => {
  if (!show || maxLength === undefined) {
    return null;
  }
  const { isExceeded, text } = getCounter(value, maxLength);
  return <TextLabel text={text} color={isExceeded ? errorColor : color} style={styles.counter} />;
};

const styles = StyleSheet.create({
  counter: { letterSpacing: 0.5, paddingLeft: 10, paddingTop: 4 },
});
