interface SpeedConfig<Option extends { readonly type: string }> {
  readonly defaultType: string;
  readonly options: readonly Option[];
}

/** The default speed first, the others in their order. */
export const sortAndFilterSpeedOptions = <Option extends { readonly type: string }>({
  defaultType,
  options,
}: SpeedConfig<Option>): Option[] => [
  ...options.filter(({ type }) => type === defaultType),
  ...options.filter(({ type }) => type !== defaultType),
];
