/** The parts of a Lottie document that the app reads or recolours; the player reads the rest. */
export type AnimationShape = {
  readonly ty: string;
  readonly nm?: string;
  readonly it?: readonly AnimationShape[];
  /** The colour of a fill or a stroke: red, green, blue and alpha from 0 to 1. */
  readonly c?: { k: unknown };
};

type AnimationLayer = {
  readonly nm: string;
  readonly shapes?: readonly AnimationShape[];
};

export type AnimationDocument = {
  readonly v: string;
  readonly fr: number;
  readonly ip: number;
  readonly op: number;
  readonly w: number;
  readonly h: number;
  readonly layers: readonly AnimationLayer[];
};
