/*
 * Gives axis labels one common look: size 10, one line.
 */
import { TextComp } from '~/ui/components/text/TextComp';

export const AxisLabel = ({ text, color }: { text: string; color?: string }) => (
  <TextComp text={text} fontSize={10} color={color} numberOfLines={1} />
);
