import { TextPlain, type TextPlainProps } from './TextPlain';

/** A formatted amount. */
export const TextCurrency = ({ style, ...textProps }: TextPlainProps) => (
  <TextPlain
    fontSize={13}
    lineItem
    defaultTextAlign="right"
    {...textProps}
    style={[{ letterSpacing: 0.5 }, style]}
  />
);
