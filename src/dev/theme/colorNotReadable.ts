import { parseHex } from '~/ui/components/theme/colorMath';

/** Relative luminance, as the accessibility guidelines for web content define it. */
const getLuminance = (color: string) => {
  const { red, green, blue } = parseHex(color);
  const linear = (channel: number) => {
    const share = channel / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
};

const SMALL_TEXT_CONTRAST = 4.5;

/** Whether small text in the one colour is hard to read on the other. */
export const colorNotReadable = (textColor?: string, backgroundColor?: string) => {
  if (!textColor || !backgroundColor) {
    return false;
  }
  const [darker = 0, lighter = 0] = [getLuminance(textColor), getLuminance(backgroundColor)].sort(
    (a, b) => a - b,
  );
  return (lighter + 0.05) / (darker + 0.05) < SMALL_TEXT_CONTRAST;
};
