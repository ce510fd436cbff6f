import { StyleSheet, View } from 'react-native';
import { isAssentLetterTerm } from '~/api/guards/recordGuards';
import { type AssentLetterTerm, type Term, TermStatus } from '~/api/types/terms';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Ruler } from '~/ui/components/scene/Ruler';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TermsSectionHeader } from './TermsSectionHeader';
import { type TermsSection, useTermsSections } from './useTermsSections';

type Row =
  | { kind: 'header' | 'end'; key: string; section: TermsSection }
  | { kind: 'term'; key: string; term: Term | AssentLetterTerm };

const toRows = (section: TermsSection): Row[] => [
  { kind: 'header', key: `header ${section.name}`, section },
  ...section.data.map((term) => ({
    kind: 'term' as const,
    key: isAssentLetterTerm(term) ? term.key : term.termCombinedKey,
    term,
  })),
  { kind: 'end', key: `end ${section.name}`, section },
];

const ListConsents = () => {
  const { labels } = useLabelProvider<Record<string, string>>();
  const { sections, error, isLoading, onTermPress, onDeclineAllMandatoryPress } =
    useTermsSections(labels);

  const renderRow = (row: Row) => {
    if (row.kind === 'term') {
      const { term } = row;
      const isAccepted = term.status === TermStatus.ACCEPTED;
      return (
        <BoxInput
          title={term.termHeader}
          subtitle={term.termCategory}
          value={isAccepted ? labels.consentAccepted : labels.consentNotAccepted}
          onPress={() => onTermPress(term)}
        />
      );
    }
    return row.kind === 'header' ? (
      <TermsSectionHeader
        name={row.section.name}
        mandatorySection={row.section.mandatorySection}
        contextMenuTitle={labels.mandatoryTerms ?? ''}
        revokeAllMandatoryButtonTitle={labels.revokeAllMandatoryTerms ?? ''}
        onDeclineAllMandatoryPress={onDeclineAllMandatoryPress}
      />
    ) : (
      <Ruler style={styles.end} />
    );
  };

  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading}>
        {sections.length > 0 ? (
          <List
            data={sections.flatMap(toRows)}
            keyExtractor={({ key }) => key}
            getItemType={({ kind }) => kind}
            renderItem={({ item }) => renderRow(item)}
            contentContainerStyle={styles.list}
          />
        ) : (
          <View style={styles.empty}>
            {error ? (
              <FailedListPlaceholder error={error} />
            ) : (
              <TextPlain text={labels.termsListEmpty} />
            )}
          </View>
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** What the customer has agreed to, and what else there is to agree to. */
export const ListConsentsScene = sceneConnect(ListConsents, {
  sceneType: SceneType.LIST_CONSENTS,
});

const styles = StyleSheet.create({
  list: { paddingTop: 16, paddingBottom: 100 },
  end: { marginHorizontal: 20, marginTop: 4, marginBottom: 16 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
