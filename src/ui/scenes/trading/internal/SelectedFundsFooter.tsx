import { StyleSheet, View } from 'react-native';
import { compileCountLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SceneFooterDrawer } from '~/ui/views/scene-footer-drawer/SceneFooterDrawer';

export const SELECTED_FUNDS_FOOTER_HEIGHT = 100;

type Action = { readonly title: string; readonly onPress: () => void };

type Props = {
  numberOfFunds: number;
  secondaryAction: Action;
  primaryAction: Action;
};

/** Shows while funds are ticked, with what can be done with all of them. */
export const SelectedFundsFooter = ({ numberOfFunds, secondaryAction, primaryAction }: Props) => {
  const { labels } = useLabelProvider<'selectFooterFundsSelected' | 'selectFooterFundsTotal'>();
  return (
    <SceneFooterDrawer active={numberOfFunds > 0} height={SELECTED_FUNDS_FOOTER_HEIGHT}>
      <View style={styles.summary}>
        <TextPlain text={labels.selectFooterFundsSelected} fontSize={13} />
        <TextPlain
          text={compileCountLabel(labels.selectFooterFundsTotal, { count: String(numberOfFunds) })}
          fontWeight="black"
        />
      </View>
      <View style={styles.buttons}>
        <ButtonPlain {...secondaryAction} type="light" style={styles.button} />
        <ButtonPlain {...primaryAction} type="action" style={styles.button} />
      </View>
    </SceneFooterDrawer>
  );
};

const styles = StyleSheet.create({
  summary: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingTop: 14,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  buttons: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  button: { flex: 1 },
});
