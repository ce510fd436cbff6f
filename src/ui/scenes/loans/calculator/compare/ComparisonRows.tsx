import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ColorRow } from '../result/ColorRow';
import { TKVisibiltyButton } from '../result/TKVisibiltyButton';
import { createDescriptionListTableColumns } from './createDescriptionListTableColumns';

/** The left loan's ground, and the right one's. */
export const getColumnColors = () => [
  colorScheme.staticColors.white.color,
  colorScheme.mutedColors.mute2.bg.color,
];

type Rows = readonly DescriptionListItem[];

type Props = {
  title: string;
  /** Of each loan. */
  rows: readonly Rows[];
  renderColumn?: (rows: Rows) => ReactNode;
};

export const LoanComparisonSectionColorData = ({ details }: { details: Rows }) =>
  details.map((row, index) => (
    <ColorRow key={row.term} {...row} withBorder={index < details.length - 1} />
  ));

type PaymentProps = { details: Rows; showMoreContent: boolean; toggleMoreVisibility: () => void };

export const LoanComparisonSubsectionPayment = ({
  details,
  showMoreContent,
  toggleMoreVisibility,
}: PaymentProps) => {
  const { labels } = useLabelProvider<'showMoreButton' | 'showLessButton'>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  return (
    <>
      {details.slice(0, showMoreContent ? undefined : 1).map(({ term, detail }) => (
        <DescriptionItem key={term} termText={term} detailText={detail} />
      ))}
      <TKVisibiltyButton
        toggleMoreLabel={labels.showMoreButton}
        toggleLessLabel={labels.showLessButton}
        showMoreContent={showMoreContent}
        onPress={toggleMoreVisibility}
      />
    </>
  );
};

/** One side of both loans, row by row. */
export const ComparisonRows = ({
  title,
  rows,
  renderColumn = (details) => <DescriptionRows details={details} />,
}: Props) => (
  <View>
    <TextPlain
      text={title}
      fontSize={14}
      fontWeight="black"
      accessibilityRole="header"
      style={styles.title}
    />
    <View style={styles.columns}>
      {createDescriptionListTableColumns(rows).map((details, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its position
          key={index}
          style={[styles.column, { backgroundColor: getColumnColors()[index] }]}
        >
          {renderColumn(details)}
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { paddingVertical: 14, textAlign: 'center' },
  columns: { flexDirection: 'row' },
  column: { flex: 1, paddingVertical: 6, paddingHorizontal: 14 },
});
