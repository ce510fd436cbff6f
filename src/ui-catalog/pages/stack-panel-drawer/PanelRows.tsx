import { TextBrand } from '~/ui/components/text/TextBrand';

const rows = Array.from({ length: 10 }, (_, row) => row);

type Props = { panel: { readonly key: string; readonly index: number } };

/** Enough to scroll. */
export const PanelRows = ({ panel: { key, index } }: Props) =>
  rows.map((row) => (
    <TextBrand key={row} text={`${key}-${index}`} fontSizeName="rabbit" color="black" />
  ));
