import { styling } from '~/ui/components/layout/styling';
import type { TextPlainProps } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';

/** Over a section of a form. */
export const SectionHeaderText = (props: TextPlainProps) => (
  <Txt.H2
    accessibilityRole="header"
    {...props}
    style={[styling.listItemSmall, { marginBottom: 10 }, props.style]}
  />
);
