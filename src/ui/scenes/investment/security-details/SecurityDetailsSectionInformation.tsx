import { StyleSheet, View } from 'react-native';
import { DocumentType, type SecurityDetails } from '~/api/types/securities';
import { useSafelyOpenUrlInAppBrowser } from '~/base/helpers/useSafelyOpenUrlInAppBrowser';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { DetailsPart } from './DetailsPart';
import {
  getSecurityDetailsInformation,
  type SecurityInformation,
  type SecurityInformationLabels,
} from './getSecurityDetailsInformation';

type LinkLabels = Record<'ciDocument' | 'factSheet' | 'fundDetails', string>;

const mapLinkName = (type: DocumentType, labels: LinkLabels) =>
  ({
    [DocumentType.CI_DOCUMENT]: labels.ciDocument,
    [DocumentType.FACT_SHEET]: labels.factSheet,
    [DocumentType.FUND_DETAILS]: labels.fundDetails,
  })[type] ?? type;

const SecurityDetailsSectionLinks = ({ links }: Required<Pick<SecurityDetails, 'links'>>) => {
  const { labels } = useLabelProvider<LinkLabels>(SceneType.SECURITY_DETAILS);
  const { openUrl } = useSafelyOpenUrlInAppBrowser();
  return (
    <View style={styles.links}>
      {links.map(({ type, url }) => (
        <ButtonShy
          key={`${type} ${url}`}
          type="action"
          icon="document"
          title={mapLinkName(type, labels)}
          onPress={() => openUrl(url)}
        />
      ))}
    </View>
  );
};

const InformationRow = ({ term, detail }: SecurityInformation) => (
  <View style={styles.row}>
    <TextPlain text={term} fontSize={13} style={styles.half} />
    <TextPlain text={detail} fontSize={13} fontWeight="bold" style={styles.half} />
  </View>
);

type Props = { securityDetails: SecurityDetails; withBottomBorder?: boolean };

/** The facts of a security, its documents, and who may hold it. */
export const SecurityDetailsSectionInformation = ({ securityDetails, withBottomBorder }: Props) => {
  const { labels } = useLabelProvider<SecurityInformationLabels & { informationHeader: string }>(
    SceneType.SECURITY_DETAILS,
  );
  const { links, additionalTextCode } = securityDetails;
  return (
    <DetailsPart heading={labels.informationHeader} withBottomBorder={withBottomBorder}>
      {getSecurityDetailsInformation(securityDetails, useIntl(), labels).map((information) => (
        <InformationRow key={information.term} {...information} />
      ))}
      {links && <SecurityDetailsSectionLinks links={links} />}
      {additionalTextCode && (
        <View style={[styles.longText, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
          <TextPlain
            text={getLabelMapping(labels.additionalTextCode, additionalTextCode)}
            fontSize={13}
          />
        </View>
      )}
    </DetailsPart>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 6 },
  half: { width: '50%', paddingRight: 10 },
  links: { alignItems: 'flex-start', marginTop: 15 },
  longText: { marginTop: 15, paddingTop: 15, borderTopWidth: 1 },
});
