import type { ComponentProps } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedPlaceholder, ListPlaceholder } from '../internal/ListPlaceholder';
import type { useOutboxItems } from '../internal/useOutboxItems';
import { OutboxPaymentList } from './OutboxPaymentList';
import { useContextMenu } from './useContextMenu';

type Props = Omit<
  ComponentProps<typeof OutboxPaymentList>,
  'items' | 'successor' | 'onOpenMenu'
> & {
  outbox: ReturnType<typeof useOutboxItems>;
  /** With `onToggle`, where items can be selected. */
  onSelect?: Parameters<typeof useContextMenu>[0];
};

export const OutboxPaymentContainer = ({ outbox, onSelect, ...listProps }: Props) => {
  const { labels } = useLabelProvider<'noOutboxItems'>(SceneType.OUTBOX_PAYMENT);
  const openMenu = useContextMenu(onSelect);
  const { items, successor, isLoading, isComplete, error, errorConfig } = outbox;
  return (
    <LoadView loading={isLoading}>
      {items.length === 0 && error && <FailedPlaceholder error={error} errorConfig={errorConfig} />}
      {items.length > 0 ? (
        <OutboxPaymentList
          {...listProps}
          items={items}
          successor={successor}
          onOpenMenu={openMenu}
        />
      ) : (
        isComplete && <ListPlaceholder text={labels.noOutboxItems} />
      )}
    </LoadView>
  );
};
