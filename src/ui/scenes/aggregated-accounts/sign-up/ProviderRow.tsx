import type { TinkProvider } from '~/api/types/tink';
import { ListRowTouchIcon } from '~/ui/components/list-rows/ListRowTouchIcon';

type Props = { provider: TinkProvider; title: string; disabled?: boolean; onPress: () => void };

/** Another bank, or one of its ways to log in. */
export const ProviderRow = ({ provider: { images }, ...rowProps }: Props) => (
  <ListRowTouchIcon
    {...rowProps}
    titleBadge
    titleBadgeUrl={images && { uri: images.icon }}
    iconName="chevronRight"
  />
);
