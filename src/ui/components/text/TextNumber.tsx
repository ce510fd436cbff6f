import { TextComp, type TextCompProps } from './TextComp';

/** Account numbers and the like: on one line, the digits a little apart. */
export const TextNumber = ({
  fontSize = 12,
  lineItem = true,
  style,
  ...textProps
}: TextCompProps) => (
  <TextComp
    {...textProps}
    fontSize={fontSize}
    lineItem={lineItem}
    numberOfLines={1}
    style={[{ letterSpacing: 1 }, style]}
  />
);
