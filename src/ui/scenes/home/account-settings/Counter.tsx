import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { value: number; maxLength?: number; color?: string };

/** How much of something is used. */
export const Counter = ({
  value,
  maxLength,
  color = colorScheme.foregroundColors.dark.color,
}: Props) => (
  <TextPlain
    text={maxLength ? `${value} / ${maxLength}` : value}
    fontSize={13}
    color={color}
    style={{ letterSpacing: 0.5 }}
  />
);
