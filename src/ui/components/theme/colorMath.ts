/**
 * Converts colours between hex text, red-green-blue and HSL, and shifts them in either form.
 * Channels run from 0 to 255 and may have fractions between steps; they are rounded only when
 * written as text, so that chained changes do not add up rounding errors.
 */
type Rgb = { readonly red: number; readonly green: number; readonly blue: number };
/**
 * Hue runs from 0 up to but not including 6, one unit per 60 degrees; saturation and lightness run
 * from 0 to 1.
 */
type Hsl = { readonly hue: number; readonly saturation: number; readonly lightness: number };

const clamp = (value: number, max: number) => Math.min(max, Math.max(0, value));

const mapChannels = ({ red, green, blue }: Rgb, change: (channel: number) => number): Rgb => ({
  red: change(red),
  green: change(green),
  blue: change(blue),
});

/** Reads a colour as the colour configurations write it: "#" and six hex digits, or three. */
export const parseHex = (color: string): Rgb => {
  const digits = color.slice(1);
  // Three digits are doubled one by one, so "#1af" reads as "#11aaff".
  const value = Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return { red: value >> 16, green: (value >> 8) & 255, blue: value & 255 };
};

export const toHex = (color: Rgb) => {
  const { red, green, blue } = mapChannels(color, Math.round);
  // The extra bit above the red channel keeps leading zeros: pure blue becomes "10000ff", and
  // cutting the first digit leaves "0000ff". Channels must lie within 0 and 255, or they spill
  // into their neighbours.
  return `#${((1 << 24) | (red << 16) | (green << 8) | blue).toString(16).slice(1)}`;
};

export const toRgbText = (color: Rgb) => {
  const { red, green, blue } = mapChannels(color, Math.round);
  return `rgb(${red}, ${green}, ${blue})`;
};

export const rgba = (color: string, alpha: number) => {
  const { red, green, blue } = parseHex(color);
  return `rgba(${red}, ${green}, ${blue}, ${Math.round(alpha * 100) / 100})`;
};

const toHsl = ({ red, green, blue }: Rgb): Hsl => {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const range = max - min;
  const lightness = (max + min) / 2;
  // A grey has no hue, and for black or white the division below would be zero by zero.
  if (range === 0) {
    return { hue: 0, saturation: 0, lightness };
  }
  const saturation = range / (1 - Math.abs(2 * lightness - 1));
  if (max === r) {
    // When blue exceeds green the quotient is negative; adding 6 turns -0.5 into 5.5, and the
    // remainder brings 6 and more back to the start.
    return { hue: ((g - b) / range + 6) % 6, saturation, lightness };
  }
  return { hue: max === g ? (b - r) / range + 2 : (r - g) / range + 4, saturation, lightness };
};

const fromHsl = ({ hue, saturation, lightness }: Hsl): Rgb => {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    // Doubling the hue puts it on a circle of twelve. For pure red, with hue 0, saturation 1 and
    // lightness 0.5, the offsets 0, 8 and 4 give 255, 0 and 0.
    const position = (offset + hue * 2) % 12;
    return 255 * (lightness - reach * Math.max(-1, Math.min(position - 3, 9 - position, 1)));
  };
  return { red: channel(0), green: channel(8), blue: channel(4) };
};

export const desaturate = (color: Rgb, points: number) => {
  const hsl = toHsl(color);
  // The points are subtracted, not taken as a share: a saturation of 0.3 less 68 points stops at
  // 0, which is a grey of the same lightness.
  return fromHsl({ ...hsl, saturation: clamp(hsl.saturation - points / 100, 1) });
};

export const lighten = (color: Rgb, points: number) => {
  const hsl = toHsl(color);
  // Lightness stops at 1, which is white, and at 0, which is black, when the points are negative
  // as they come from darken.
  return fromHsl({ ...hsl, lightness: clamp(hsl.lightness + points / 100, 1) });
};

export const darken = (color: Rgb, points: number) => lighten(color, -points);

/** Shifts every channel by the same share of the full range; a negative share darkens. */
export const brighten = (color: Rgb, percent: number) =>
  mapChannels(color, (channel) => clamp(channel + (255 * percent) / 100, 255));

export const mixWithBlack = (color: Rgb, percent: number) =>
  mapChannels(color, (channel) => channel * (1 - percent / 100));
