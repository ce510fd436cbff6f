/** The colours of a chart that can be explored. */
export type AreaChartColorConfig = {
  readonly background?: string;
  readonly graphLineColor: string;
  /** Fills the area; it fades downwards. */
  readonly graphAreaGradientPattern: string;
  /** Of the stripes over the area, and of the rims of marks. */
  readonly graphAreaBackgroundColor: string;
  readonly grid: string;
  readonly axisLabels: string;
  readonly tooltip: string;
  readonly tooltipLabel: string;
  readonly tooltipBottom: string;
  readonly tooltipBottomLabel: string;
  readonly scrollBarBackground: string;
  readonly scrollBarThumb: string;
  readonly scrollBarBorder: string;
  readonly textColor: string;
};
