import { TextPlain, type TextPlainProps } from './TextPlain';

/** A paragraph. */
export const TextBody = ({ fontSize, style, ...textProps }: TextPlainProps) => (
  <TextPlain
    {...textProps}
    fontSize={fontSize}
    style={[style, { lineHeight: fontSize ? fontSize * 1.4 : 22 }]}
  />
);
