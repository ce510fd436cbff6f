import { ScrollView } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { styling } from '~/ui/components/layout/styling';
import { Txt } from '~/ui/components/text/Txt';
import type { CompareSelectPayload } from '../calculatorPayloads';
import { LoanOption } from './LoanOption';

const SectionHeader = ({ text }: { text: string }) => (
  <Txt.H4
    text={text}
    accessibilityRole="header"
    style={[styling.listItemSmall, { marginTop: 20, marginBottom: 10 }]}
  />
);

const TKCompareSelectLoans = ({ route }: SceneProps<CompareSelectPayload>) => {
  const { selectedLoan, comparableLoans, onComplete } = assertExists(route.params.payload);
  const { labels } = useLabelProvider<'sectionChoosenLoan' | 'sectionSelectableLoan'>();
  const answer = useSceneAnswer();
  return (
    <HubSpokeContainer>
      <ScrollView>
        <SectionHeader text={labels.sectionChoosenLoan} />
        <LoanOption loan={selectedLoan} />
        <SectionHeader text={labels.sectionSelectableLoan} />
        {comparableLoans.map((loan) => (
          <LoanOption
            key={loan.calculationId}
            loan={loan}
            // The answer may open another scene, which must not be the one that closes.
            onPress={() => answer(() => queueMicrotask(() => onComplete([selectedLoan, loan])))}
          />
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** Asks which proposed loan to compare another one with. */
export const TKCompareSelectLoansScene = sceneConnect(TKCompareSelectLoans, {
  sceneType: SceneType.TK_COMPARE_SELECT_LOANS,
});
