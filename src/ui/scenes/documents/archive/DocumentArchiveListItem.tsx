import { StyleSheet, View } from 'react-native';
import type { SignedDocumentListItem } from '~/api/types/documents';
import { SignedDocumentType } from '~/api/types/enums';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListBoxTouchBadgeIcon } from '~/ui/components/list-boxes/ListBoxTouchBadgeIcon';
import { TextPlain } from '~/ui/components/text/TextPlain';
import {
  type DocumentArchiveLabelKey,
  mapDocumentStatusToLabel,
  mapDocumentTypeToLabel,
  mapTypeToIcon,
} from './documentArchiveLabels';

const { E_INVOICE, E_INVOICE_WITH_AUTOGIRO } = SignedDocumentType;

type Props = { document: SignedDocumentListItem; onPress: () => void };

export const DocumentArchiveListItem = ({ document, onPress }: Props) => {
  const { labels } = useLabelProvider<DocumentArchiveLabelKey>(SceneType.DOCUMENT_ARCHIVE);
  const intl = useIntl();
  const { name, createdDate, type, statusDto, amount } = document;
  const typeLabel = mapDocumentTypeToLabel(type, labels);
  const isInvoice = type === E_INVOICE || type === E_INVOICE_WITH_AUTOGIRO;
  const total = formatMoney(intl, amount);
  return (
    <ListBoxTouchBadgeIcon badgeIcon={mapTypeToIcon(type)} onPress={onPress} boxHeight={78}>
      <View style={styles.row}>
        <View style={styles.left}>
          <TextPlain text={name} fontSize={14} fontWeight="black" numberOfLines={1} />
          <TextPlain
            text={createdDate && intl.formatLongDate(createdDate)}
            fontSize={13}
            numberOfLines={1}
          />
        </View>
        <View style={styles.right}>
          <TextPlain text={isInvoice ? total : typeLabel} fontSize={13} fontWeight="black" />
          <TextPlain
            text={
              type === E_INVOICE_WITH_AUTOGIRO
                ? typeLabel
                : mapDocumentStatusToLabel(statusDto, labels)
            }
            fontSize={13}
          />
        </View>
      </View>
    </ListBoxTouchBadgeIcon>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
});
