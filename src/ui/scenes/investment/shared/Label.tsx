import { TextLabel } from '~/ui/components/form/text-input/TextLabel';

/** The caption above a figure of a list. */
export const Label = ({ text }: { text: string }) => (
  <TextLabel text={text} uppercase numberOfLines={1} style={{ marginBottom: 3 }} />
);
