import { TextBrand } from '~/ui/components/text/TextBrand';

/** Names what a chart that fills the screen is about. */
export const AreaChartDetailedHeader = ({ title, color }: { title?: string; color?: string }) => (
  <TextBrand text={title} fontSizeName="cat" color={color} left numberOfLines={1} />
);
