import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { text?: string; color?: string };

/** The title of a section of transactions. */
export const AccountSectionLabel = ({ text, color }: Props) => (
  <TextPlain
    text={text}
    fontSize={13}
    fontWeight="black"
    color={color}
    accessibilityRole="header"
    style={{ textAlign: 'center' }}
  />
);
