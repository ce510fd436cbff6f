import { Defs, Line, LinearGradient, Pattern, Stop } from 'react-native-svg';

type Props = {
  /** Names of fillings are known to the whole page: each chart has its own. */
  id: string;
  height: number;
  areaGradientPatternColor?: string;
  areaBackgroundColor?: string;
  /** Opacities from the top to the bottom, with their places. */
  fade?: readonly (readonly [offset: number, opacity: number])[];
};

export const getFillings = (id: string) => ({
  gradient: `url(#${id}-gradient)`,
  stripes: `url(#${id}-stripes)`,
});

const evenFade = [
  [0, 1],
  [1, 0],
] as const;

/** The area under a line is filled twice: with a colour that fades out, and with stripes. */
export const AreaFillings = ({
  id,
  height,
  areaGradientPatternColor,
  areaBackgroundColor,
  fade = evenFade,
}: Props) => (
  <Defs>
    <LinearGradient
      id={`${id}-gradient`}
      gradientUnits="userSpaceOnUse"
      x1={0}
      y1={0}
      x2={0}
      y2={height}
    >
      {fade.map(([offset, opacity]) => (
        <Stop
          key={offset}
          offset={offset}
          stopColor={areaGradientPatternColor}
          stopOpacity={opacity}
        />
      ))}
    </LinearGradient>
    <Pattern id={`${id}-stripes`} patternUnits="userSpaceOnUse" width={4} height={height}>
      <Line x1={0} y1={0} x2={0} y2={height} stroke={areaBackgroundColor} strokeWidth={2} />
    </Pattern>
  </Defs>
);
