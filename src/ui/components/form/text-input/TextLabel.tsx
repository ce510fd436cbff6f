import { TextPlain, type TextPlainProps } from '~/ui/components/text/TextPlain';

/** The small text of labels, notes and counters. */
export const TextLabel = (props: TextPlainProps) => <TextPlain {...props} fontSize={13} />;
