import { DocumentPackageStatus } from '~/api/types/documents';
import { DocumentStatus, SignedDocumentType } from '~/api/types/enums';
import { toDateTimeString } from '~/base/helpers/dates';
import { DocumentArchiveListItem } from '~/ui/scenes/documents/archive/DocumentArchiveListItem';
import { DocumentListItem } from '~/ui/scenes/documents/signing-cases/DocumentListItem';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { Toggle } from '~/ui-catalog/kit/stateHolders';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const today = toDateTimeString(new Date());

const archivedDocument = {
  documentKey: 'sample',
  name: 'Børneopsparingskontrakt - Aftale',
  createdDate: today,
  statusDto: DocumentStatus.READ,
  type: SignedDocumentType.E_ARCHIVE,
};

export const DocumentBoxes = () => (
  <>
    <UICatalogSection text="DocumentArchiveListItem">
      <DocumentArchiveListItem document={archivedDocument} onPress={doNothing} />
    </UICatalogSection>
    <UICatalogSection text="DocumentListItem">
      <Toggle>
        {(isActive, flip) => (
          <DocumentListItem
            title="Bolig"
            subtitle="4 dokumenter"
            date="idag"
            status={DocumentPackageStatus.SIGNED_COMPLETE}
            active={isActive}
            onToggle={flip}
          />
        )}
      </Toggle>
    </UICatalogSection>
  </>
);
