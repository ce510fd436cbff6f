/**
 * Describes the colour configuration of a bank: the colours themselves under identity, and under
 * colorSwatchMap which of them each derived colour starts from. The map refers to colours by key
 * and not by value, so changing one identity colour carries through to what is derived from it.
 * The Records require an entry for each key, so a key added to one of these types has to be filled
 * in wherever a configuration is written.
 */
export type BrandColorKey = 'brand1' | 'brand2' | 'brand3' | 'brandCTA';
export type ForegroundColorKey = 'light' | 'dark';
type SpotColorKey = 'red' | 'green' | 'orange';
export type MutedColorKey = 'mute1' | 'mute2';
export type MuteActionColorKey = 'muteAction1' | 'muteAction2';
export type CommonColorKey =
  | 'prime'
  | 'secondary'
  | 'quickaccess'
  | 'dashboard'
  | 'investment'
  | 'payment'
  | 'financial'
  | 'actionCenter'
  | 'notification';

/** Percentage points of HSL lightness and saturation. */
export type MuteVariation = {
  readonly lightenValue: number;
  readonly desaturationValue: number;
};

/** A shift in brightness in percent; a negative one darkens. */
export type BrandVariation = { readonly value: number };

/** A bank's few colours and the rules that derive all others from them. Colours are "#rrggbb". */
export type ColorConfig = {
  readonly identity: {
    readonly brandColors: Readonly<Record<BrandColorKey, string>>;
    readonly foregroundColors: Readonly<Record<ForegroundColorKey, string>>;
    readonly spotColors: Readonly<Record<SpotColorKey, string>>;
  };
  readonly colorSwatchMap: {
    /**
     * Says which of the two foreground colours goes with a brand colour, so it should be the one
     * that is readable on it.
     */
    readonly brandColors: Readonly<
      Record<BrandColorKey, { readonly foregroundKey: ForegroundColorKey }>
    >;
    /**
     * Both muted colours start from the same brand colour and differ only in their variation.
     */
    readonly mutedColor: {
      readonly brandColorKey: BrandColorKey;
      readonly variations: Readonly<Record<MutedColorKey, MuteVariation>>;
    };
    readonly actionColors: {
      readonly brandColorKey: BrandColorKey;
      readonly variations: Readonly<Record<MuteActionColorKey, MuteVariation>>;
    };
    /**
     * A common colour has no variations of its own: it takes over those of the brand colour it
     * names.
     */
    readonly commonColors: Readonly<
      Record<CommonColorKey, { readonly brandColorKey: BrandColorKey }>
    >;
    readonly brandVariationColors: Readonly<
      Record<
        BrandColorKey,
        Readonly<Record<'variation1' | 'variation2' | 'variation3', BrandVariation>>
      >
    >;
  };
};
