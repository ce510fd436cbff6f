import { TextPlain, type TextPlainProps } from './TextPlain';

/** Account numbers and the like: on one line, the digits a little apart. */
export const TextNumber = ({ fontSize = 12, style, ...textProps }: TextPlainProps) => (
  <TextPlain
    numberOfLines={1}
    {...textProps}
    fontSize={fontSize}
    style={[{ letterSpacing: 1 }, style]}
  />
);
